using System.Collections;
using System.Globalization;
using System.Text;

namespace VoZurovaRevevo.Core;

/// <summary>Writes texts, numbers, lists and dictionaries as JSON in plain ASCII, without white space.</summary>
public static class JsonText
{
    public static string Write(object? value)
    {
        var to = new StringBuilder();
        Write(to, value);
        return to.ToString();
    }

    static void Write(StringBuilder to, object? value)
    {
        switch (value)
        {
            case null:
                to.Append("null");
                break;
            case string text:
                WriteText(to, text);
                break;
            case bool flag:
                to.Append(flag ? "true" : "false");
                break;
            case IDictionary dictionary:
                WriteDictionary(to, dictionary);
                break;
            case IEnumerable list:
                WriteList(to, list);
                break;
            case int or long or float or double:
                to.Append(CultureInfo.InvariantCulture, $"{value}");
                break;
            default:
                WriteText(to, value.GetType().Name);
                break;
        }
    }

    static void WriteDictionary(StringBuilder to, IDictionary dictionary)
    {
        to.Append('{');
        var separator = "";
        foreach (DictionaryEntry entry in dictionary)
        {
            to.Append(separator);
            WriteText(to, string.Create(CultureInfo.InvariantCulture, $"{entry.Key}"));
            to.Append(':');
            Write(to, entry.Value);
            separator = ",";
        }

        to.Append('}');
    }

    static void WriteList(StringBuilder to, IEnumerable list)
    {
        to.Append('[');
        var separator = "";
        foreach (var item in list)
        {
            to.Append(separator);
            Write(to, item);
            separator = ",";
        }

        to.Append(']');
    }

    static void WriteText(StringBuilder to, string text)
    {
        to.Append('"');
        foreach (var c in text)
            _ = c switch
            {
                '"' => to.Append("\\\""),
                '\\' => to.Append("\\\\"),
                '\b' => to.Append("\\b"),
                '\f' => to.Append("\\f"),
                '\n' => to.Append("\\n"),
                '\r' => to.Append("\\r"),
                '\t' => to.Append("\\t"),
                >= ' ' and <= '~' => to.Append(c),
                _ => to.Append($"\\u{(int)c:x4}"),
            };
        to.Append('"');
    }
}
