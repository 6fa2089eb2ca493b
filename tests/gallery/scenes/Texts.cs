namespace Zintaro.Gallery;

/// <summary>Texts: all scripts of the game, with and without rim, on colours and on paper.</summary>
static class Texts
{
    static readonly Color Ink = Color.Hex("#4A2A86");

    static readonly (string Language, string Title, string Text)[] Languages =
    [
        ("en", "Level 27", "Swap two jewels to make a line of three."),
        ("zh-Hans", "第27关", "交换两颗宝石，连成三颗一线，就能得到金币！"),
        ("zh-Hant", "第27關", "交換兩顆寶石，連成三顆一線，就能得到金幣！"),
        ("fr", "Niveau 27", "Échangez deux bijoux : où est le cœur ?"),
        ("de", "Stufe 27", "Tausche zwei Edelsteine für größere Übergänge."),
        ("it", "Livello 27", "Perché aspettare? C'è già un'altra città."),
        ("ja", "レベル27", "宝石を入れ替えて、3つ並べましょう。チャンス！"),
        ("ko", "레벨 27", "보석 두 개를 바꾸어 세 개를 한 줄로 만드세요."),
        ("pl", "Poziom 27", "Zażółć gęślą jaźń, łącząc świecące klejnoty."),
        ("pt", "Nível 27", "Não há três corações? Ações e emoções!"),
        ("ru", "Уровень 27", "Съешь ещё этих мягких французских булок."),
        ("es", "Nivel 27", "¿Dónde está el niño? ¡Cambia dos joyas!"),
        ("tr", "Seviye 27", "İki ışıltılı mücevheri değiştir, ağaç büyüsün."),
        ("id", "Tingkat 27", "Tukar dua permata untuk membuat satu baris."),
    ];

    [GalleryScene("texts")]
    static void Build(World world)
    {
        world.Drawing.Background = Color.Hex("#FBE6C4");
        var canvas = Canvas.Create("Canvas");
        for (var i = 0; i < Languages.Length; i++)
        {
            var (language, title, text) = Languages[i];
            var top = -20f - i * 126;
            Add(canvas, language, 30, new Vector2(70, 60), new Vector2(20, top), Lettering.Plain(Ink));
            Add(canvas, title, 60, new Vector2(330, 110), new Vector2(100, top), Lettering.Rimmed(Color.Hex("#680222")) with { Bottom = Color.Hex("#FFE9A8") });
            Add(canvas, text, 40, new Vector2(600, 110), new Vector2(450, top), Lettering.Plain(Ink), Anchor.Left);
        }

        Add(canvas, "small 25 letters, 0123456789", 25, new Vector2(500, 40), new Vector2(20, -1800), Lettering.Plain(Ink));
        Add(canvas, "badge 40", 40, new Vector2(300, 60), new Vector2(540, -1790), Lettering.Rimmed(Color.Hex("#251467")));
    }

    /// <summary>Fading has to look as if the text were one picture.</summary>
    [GalleryScene("fading")]
    static void BuildFading(World world)
    {
        world.Drawing.Background = Color.Hex("#3F9A4A");
        var canvas = Canvas.Create("Canvas");
        for (var i = 0; i < 5; i++)
            Add(canvas, "Wonderful!", 140, new Vector2(1000, 200), new Vector2(40, -300 - i * 260), Lettering.Rimmed(Color.Hex("#17543A"))).Alpha = 1 - i * 0.2f;
    }

    static Label Add(Canvas canvas, string text, float size, Vector2 box, Vector2 offset, Lettering lettering, Vector2? align = null)
    {
        var label = new SceneObject("text", canvas.Object).Add<Label>();
        label.Frame.Hold(Anchor.TopLeft, box, offset);
        label.Align = align ?? Anchor.Center;
        label.Text = text;
        label.Size = size;
        label.Lettering = lettering;
        return label;
    }
}
