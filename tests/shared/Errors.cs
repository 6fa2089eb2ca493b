namespace Zintaro.Tests;

/// <summary>The errors that a test causes on purpose. Any other error, exception or missing key in a <see cref="TestWorld"/> fails the test.</summary>
public sealed class Errors
{
    const int MostCallers = 10;

    /// <summary>Callers that only pass an error on.</summary>
    static readonly string[] Messengers = ["at Zintaro.Platform.Log.", ".DebugWrap.", ".Payloads.", ".CarriesSoundAttribute.", "at Xunit."];

    readonly List<string> _expected = [];
    readonly List<string> _allowed = [];

    /// <summary>Says that the current world logs errors with this text in them, before or after this call. The test fails if none comes.</summary>
    public static void Expect(string text) => World.Current.Get<Errors>()._expected.Add(text);

    /// <summary>Says that the current world may log errors with this text in them, as only some cases of a table do.</summary>
    public static void Allow(string text) => World.Current.Get<Errors>()._allowed.Add(text);

    /// <summary>Each error that nobody expected, with the code that caused it, and each expected one that did not come.</summary>
    internal List<string> Surprises(IEnumerable<LogLine> lines)
    {
        var errors = lines.Where(line => line.IsError).DistinctBy(line => line.Text).ToList();
        return
        [
            .. errors.Where(error => !_expected.Concat(_allowed).Any(error.Text.Contains)).Select(error => $"Logged: {error.Text}\n{Callers(error)}"),
            .. _expected.Where(text => !errors.Any(error => error.Text.Contains(text))).Select(text => $"Expected, but never logged: {text}"),
        ];
    }

    static string Callers(LogLine error) => string.Join('\n', error.Stack.Split('\n')
        .Where(frame => frame.Contains(":line ") && !Messengers.Any(frame.Contains))
        .Take(MostCallers));
}
