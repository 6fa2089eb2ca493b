using System.Numerics;

namespace Zintaro.UI;

/// <content>Long lists.</content>
public partial class Layout
{
    const float TrackWidth = 36, TrackRoom = TrackWidth + 16;

    /// <summary>Rows of which any number scrolls through a window of <paramref name="height"/>.</summary>
    /// <param name="make">Furnishes a row, which is a band already.</param>
    /// <param name="show">Shows an entry in a row that may have shown another one before.</param>
    public ListView List(float height, Action<SceneObject> make, Action<SceneObject, int> show) => Rows(height, show, row =>
    {
        PictureOn(row, "band").Frame.Fill();
        make(row);
    });

    /// <summary>A list of players. Set its <see cref="ListView.Count"/>, and it asks for the entries that come into sight.</summary>
    /// <param name="scorePicture">What the players compete for: a star, a crown.</param>
    public ListView Ranking(float height, string scorePicture, Func<int, RankingEntry> entry)
    {
        var list = Rows(height, (row, index) => row.Get<RankingRow>()!.Show(entry(index)), row => UI.RankingRow.On(row, scorePicture));
        (list.RowHeight, list.Gap) = (UI.RankingRow.Height, 10);
        return list;
    }

    /// <summary>One row of a ranking by itself, as the player's own below the list. It is as wide as the list's rows.</summary>
    public RankingRow RankingRow(string scorePicture)
    {
        var place = Add<Frame>("ranking row");
        place.Size = new Vector2(Width, UI.RankingRow.Height);
        var row = new SceneObject("row", place.Object).Add<Frame>().Fill(right: TrackRoom);
        return UI.RankingRow.On(row.Object, scorePicture);
    }

    ListView Rows(float height, Action<SceneObject, int> show, Action<SceneObject> make)
    {
        const float shortestThumb = 115;
        var place = Add<Frame>("list");
        place.Size = new Vector2(Width, height);

        var list = new SceneObject("rows", place.Object).Add<ListView>(list => (list.Make, list.Show) = (make, show));
        list.Object.GetOrAdd<Frame>().Fill(right: TrackRoom);

        var track = PictureOn(place.Object, "scroll_track");
        track.Frame.Hold(Anchor.Right, new Vector2(TrackWidth, height));
        var thumb = PictureOn(track.Object, "scroll_thumb");
        thumb.Frame.Size = new Vector2(TrackWidth, shortestThumb);
        list.Object.GetOrAdd<ScrollView>().Thumb = thumb.Frame;
        return list;
    }
}
