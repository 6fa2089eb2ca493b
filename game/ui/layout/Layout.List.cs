using System.Numerics;

namespace Zintaro.UI;

/// <content>Long lists.</content>
public partial class Layout
{
    /// <summary>Rows of which any number scrolls through a window of <paramref name="height"/>.</summary>
    /// <param name="make">Furnishes a row, which is a band already.</param>
    /// <param name="show">Shows an entry in a row that may have shown another one before.</param>
    public ListView List(float height, Action<SceneObject> make, Action<SceneObject, int> show)
    {
        const float trackWidth = 36, shortestThumb = 115;
        var place = Add<Frame>("list");
        place.Size = new Vector2(Width, height);

        var list = new SceneObject("rows", place.Object).Add<ListView>(list => list.Show = show);
        list.Make = row =>
        {
            PictureOn(row, "band").Frame.Fill();
            make(row);
        };
        list.Object.GetOrAdd<Frame>().Fill(right: trackWidth + 16);

        var track = PictureOn(place.Object, "scroll_track");
        track.Frame.Hold(Anchor.Right, new Vector2(trackWidth, height));
        var thumb = PictureOn(track.Object, "scroll_thumb");
        thumb.Frame.Size = new Vector2(trackWidth, shortestThumb);
        list.Object.GetOrAdd<ScrollView>().Thumb = thumb.Frame;
        return list;
    }
}
