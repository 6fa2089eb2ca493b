namespace VoZurovaRevevo.Triple;

/// <content>Changes its colour before the player's eyes.</content>
public partial class Qv_Jewel
{
    public delegate void ChangeColorComplete();

    /// <summary>Changes the colour, and calls when the old one has faded; a windmill keeps its own.</summary>
    public void ChangeJewelColor(string newColor, ChangeColorComplete? completCallBack = null)
    {
        if (newColor == color || color == Orb)
            return;
        SetColor(newColor);
        FadeToColor(completCallBack);
        AskForSearch();
    }

    /// <summary>Sets the colour of a piece that changes colour by itself. Without one the piece draws its own as soon as the board rests.</summary>
    public void SetRandomColor(string randomColor)
    {
        if (randomColor.Length > 0)
            SetColorToChangeJewel(randomColor);
        else
            StartRoutine(SetRandomColorWait());
    }

    public void SetColorToChangeJewel(string s)
    {
        SetColor(s);
        SetChangeColorJewelPicSprite(s);
    }

    IEnumerator<Wait> SetRandomColorWait()
    {
        yield return Wait.Until(static () => QvMapData.Instance is { allowMove: true } board && board.IsMapLanded());
        if (GameManager.current?.GetRandomColorWithoutTriple(column, row) is not { Length: > 0 } drawn)
        {
            DebugWrap.Log($"===变色宝石没有匹配到变化的颜色: column ={column} row ={row} this.tag={color}");
            yield break;
        }

        ShowOnPicture(ref _randomColorEffect, Bubbles.Whirl);
        SetColor(drawn);
        FadeToColor(null);
        AskForSearch();
    }

    /// <summary>A piece may match in its new colour.</summary>
    static void AskForSearch() => QvMapData.Instance.isTurnOver = false;
}
