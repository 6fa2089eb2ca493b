using Zintaro.UI;

namespace ZintaroTools;

/// <summary>Writes its code on each end of a teleporter, so that the pairs are seen without a click.</summary>
static class TeleporterCodes
{
    const float Units = 100, LetterSize = 50;

    static readonly Lettering Lettering = Letterings.OnPicture with { Top = Palette.PaleGold, Bottom = Palette.Gold };

    /// <summary>In cells, for pieces that fall down: an entrance lies at the lower edge, an exit at the upper one.</summary>
    static readonly Vector3 AtEntrance = new(0.3f, -0.3f, 0), AtExit = new(-0.3f, 0.3f, 0);

    public static void Show(SceneObject teleporter, N_ItemConfig record, Teleporterconf codes)
    {
        if (record.externdValue == 1)
        {
            Write(teleporter, codes.inId, AtEntrance);
            Write(teleporter, codes.outId, AtExit);
        }
        else
        {
            Write(teleporter, codes.id, record.lev == 0 ? AtEntrance : AtExit);
        }
    }

    static void Write(SceneObject teleporter, int code, Vector3 place)
    {
        var sign = new SceneObject("code", teleporter) { LocalPosition = place, LocalScale = new Vector2(1 / Units), Rotation = 0 };
        var label = sign.Add<Label>();
        label.Text = $"{code}";
        label.Size = LetterSize;
        label.Lettering = Lettering;
        label.Layer = Layers.Effect;
        label.Order = 1;
    }
}
