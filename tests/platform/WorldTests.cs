using System.Numerics;
using Zintaro.Platform;

namespace Zintaro.Tests;

public class WorldTests
{
    sealed class Guest : Component;

    [Fact]
    public void EightRunSideBySide()
    {
        var results = new (float Value, string Name, int Worlds)[8];
        var threads = Enumerable.Range(0, 8).Select(number => new Thread(() =>
        {
            // Two of them share a seed, and must come to the same end whatever the others do.
            using var test = new TestWorld(seed: number / 2);
            var host = new SceneObject("thing " + number).Add<Guest>();
            var sum = 0f;
            host.Every(0, 0.01f, () =>
            {
                sum += World.Current.Random.Range(0, 1000);
                var spark = new SceneObject("spark");
                spark.MoveTo(new Vector2(sum), 0.1f).Then(spark.Destroy);
            });
            test.World.Run(20);
            results[number] = (sum, test.World.Scenes.Find("thing " + number)!.Name, test.World.Scenes.FindAll<Guest>().Count);
        })).ToList();
        threads.ForEach(thread => thread.Start());
        threads.ForEach(thread => thread.Join());
        Assert.Equal(Enumerable.Range(0, 8).Select(number => ("thing " + number, 1)), results.Select(r => (r.Name, r.Worlds)));
        for (var i = 0; i < 8; i += 2)
            Assert.Equal(results[i].Value, results[i + 1].Value);
        Assert.Equal(4, results.Select(r => r.Value).Distinct().Count());
    }
}
