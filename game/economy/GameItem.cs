/// <summary>Reads awards from text.</summary>
public static class GameItem
{
    /// <summary>Reads "item#amount#minutes". What is missing, or no number, is 0.</summary>
    public static GameItemConf GetGameItem(string? text)
    {
        var parts = (text ?? "").Split('#');
        return new GameItemConf(Number(0), Number(1), Number(2));

        int Number(int index) => index < parts.Length && int.TryParse(parts[index], out var number) ? number : 0;
    }
}
