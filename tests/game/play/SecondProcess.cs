using System.Diagnostics;

namespace Zintaro.Tests;

/// <summary>Finds what differs from one run of the program to the next, such as the hashes of strings.</summary>
static class SecondProcess
{
    /// <summary>Names the file into which the second process writes its result.</summary>
    const string Answer = "ZINTARO_ANSWER";

    /// <summary>Runs the calling test again in a process of its own, where it must come to the same result.</summary>
    public static void Agrees(string result)
    {
        if (Environment.GetEnvironmentVariable(Answer) is { } answer)
        {
            File.WriteAllText(answer, result);
            return;
        }

        var file = Path.GetTempFileName();
        try
        {
            var test = $"{TestContext.Current.TestClass!.TestClassName}.{TestContext.Current.TestMethod!.MethodName}";
            using var second = Process.Start(new ProcessStartInfo("dotnet", [typeof(SecondProcess).Assembly.Location, "-method", test])
            {
                RedirectStandardOutput = true,
                Environment = { [Answer] = file },
            })!;
            second.StandardOutput.ReadToEnd();
            second.WaitForExit();
            Assert.Equal(result, File.ReadAllText(file));
        }
        finally
        {
            File.Delete(file);
        }
    }
}
