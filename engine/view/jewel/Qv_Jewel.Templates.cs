namespace VoZurovaRevevo.Triple;

/// <content>The objects that pieces are made from.</content>
public partial class Qv_Jewel
{
    [Template("redJewel"), Template("greenJewel"), Template("blueJewel"), Template("pinkJewel"), Template("yellowJewel"), Template("orangeJewel")]
    [Template("orbJewel"), Template("orbJewel_b"), Template("laserJewel"), Template("game/level/element/jewel")]
    internal static void FurnishJewel(SceneObject made) => FurnishBody(made);

    [Template("game/level/element/fruit")]
    internal static void FurnishFruit(SceneObject made) => FurnishBody(made).IsFruit = true;

    [Template("game/level/element/lilyPad")]
    internal static void FurnishLilyPad(SceneObject made) => FurnishBody(made).IsLilipad = true;
}
