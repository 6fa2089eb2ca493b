using Zintaro.Bench;

// dotnet run -c Release --project bench/steps -- --filter '*'
Benchmarks.Run(args);

using var frame = new FrameBench();
frame.Setup();
Console.WriteLine($"A full board with effects takes {frame.Draw()} draw calls.");
