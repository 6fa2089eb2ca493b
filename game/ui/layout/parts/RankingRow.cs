using System.Numerics;

namespace Zintaro.UI;

/// <summary>A row of a ranking: medal or rank, face, name, score and reward. The first three and the player's own have their colours.</summary>
public sealed class RankingRow : Component
{
    public const float Height = 132;

    const float RewardRoom = 132, ScoreWidth = 204, NameStart = 250;

    static readonly (string Band, string Medal)[] Winners =
        [("rank_band_gold", "medal_1"), ("rank_band_silver", "medal_2"), ("rank_band_bronze", "medal_3")];

    Image _band = null!, _medal = null!, _plate = null!, _face = null!;
    LocalizationText _rank = null!, _name = null!, _score = null!;
    RewardView _reward = null!;

    /// <summary>The ring around the face, for a frame or a mark to be put on.</summary>
    public Image Ring { get; private set; } = null!;

    public void Show(RankingEntry entry)
    {
        var pictures = World.Get<Pictures>();
        var isWinner = entry.Rank >= 1 && entry.Rank <= Winners.Length;
        _band.Sprite = pictures.Find(entry.IsOwn ? "rank_band_own" : isWinner ? Winners[entry.Rank - 1].Band : "rank_band_plain");
        (_medal.Object.Active, _plate.Object.Active) = (isWinner, !isWinner);
        if (isWinner)
            _medal.Sprite = pictures.Find(Winners[entry.Rank - 1].Medal);
        _rank.Text = entry.Rank < 1 ? "-" : entry.Rank.ToString();
        _face.Sprite = pictures.Find(entry.Face);
        (_name.Text, _score.Text) = (entry.Name, entry.Score.ToString());
        _reward.Show(entry.Reward);
    }

    internal static RankingRow On(SceneObject place, string scorePicture)
    {
        var row = place.Add<RankingRow>();
        row._band = Layout.PictureOn(place, "rank_band_plain");
        row._band.Frame.Fill();

        row._medal = Layout.PictureOn(place, "medal_1", Anchor.Left, 108, new Vector2(12, 2));
        row._plate = Layout.PictureOn(place, "rank_plate", Anchor.Left, 92, new Vector2(20, 2));
        row._rank = Line(row._plate.Object, 40, Letterings.OnDark);
        row._rank.Frame.Fill(left: 14, bottom: 4, right: 14);

        row._face = Layout.PictureOn(place, "avatar_1", Anchor.Left, 86, new Vector2(135, 3));

        // The ring lies in the upper part of its picture, above the room for the map's pointer.
        row.Ring = Layout.PictureOn(row._face.Object, "avatar_ring", Anchor.Center, 145, new Vector2(0, -16));

        row._name = Line(place, 42, Letterings.OnPaper);
        row._name.Align = Anchor.Left;
        row._name.Frame.Fill(left: NameStart, bottom: 4, right: RewardRoom + ScoreWidth + 6);

        row._score = new Layout(place, ScoreWidth).Pill(scorePicture, "", ScoreWidth);
        var pill = row._score.Object.Parent!.Get<Frame>()!;
        pill.Hold(Anchor.Right, pill.Size, new Vector2(-RewardRoom, 3));

        row._reward = RewardView.On(place, RewardLook.Small);
        var reward = row._reward.Get<Frame>()!;
        reward.Hold(Anchor.Right, reward.Size, new Vector2(-18, 6));
        return row;
    }

    static LocalizationText Line(SceneObject parent, float size, Lettering lettering)
    {
        var label = Layout.TextOn(parent, "", size, lettering);
        label.Wraps = false;
        return label;
    }
}
