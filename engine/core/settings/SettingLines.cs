namespace VoZurovaRevevo.Core;

/// <summary>Reads a text whose lines are a key, "=" and a value.</summary>
public static class SettingLines
{
    /// <summary>The values by key, without white space around them. The later of two lines counts; one without "=" says nothing.</summary>
    public static Dictionary<string, string> Read(string? text)
    {
        var values = new Dictionary<string, string>();
        foreach (var line in (text ?? "").Split('\n'))
        {
            if (line.Split('=', 2) is [var key, var value])
                values[key] = value.Trim();
        }

        return values;
    }
}
