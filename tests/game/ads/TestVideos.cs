using VoZurovaRevevo.Core;
using VoZurovaRevevo.Triple;
using Zintaro.Platform;

namespace Zintaro.Tests;

/// <summary>Videos for tests and the gallery: one runs until it is told to <see cref="Finish"/>, <see cref="Cancel"/> or <see cref="Fail"/>.</summary>
public sealed class TestVideos : MyAdRotator
{
    const string Network = "test";

    public bool IsLoaded { get; set; } = true;

    /// <summary>With a number, each video finishes by itself after so many seconds.</summary>
    public float? Length { get; set; }

    /// <summary>How often a video was asked to load.</summary>
    public int Requests { get; private set; }

    /// <summary>The reward tags of the videos that began.</summary>
    public List<string> Shown { get; } = [];

    /// <summary>How well the banner pays; null while none is loaded.</summary>
    public int? BannerLevel { get; set; }

    /// <summary>What was asked of banners: "create", "destroy" or "show".</summary>
    public List<string> BannerCalls { get; } = [];

    /// <summary>Becomes the rotator of the current world, through all scenes.</summary>
    public static TestVideos Add() => new SceneObject(nameof(TestVideos)) { Survives = true }.Add<TestVideos>();

    public override bool IsVideoLoaded() => IsLoaded;

    public override bool IsBannersLoaded() => BannerLevel is not null;

    public override int GetBannerLevel() => BannerLevel ?? 0;

    public override void CreateBanner(string networkName) => BannerCalls.Add("create");

    public override void ShowBanner(string networkName) => BannerCalls.Add("show");

    public override void DestroyBanners(string networkName)
    {
        BannerCalls.Add("destroy");
        BannerLevel = null;
    }

    public override void RequestVideo() => Requests++;

    public override void ShowVideoFast()
    {
        if (!IsLoaded)
            return;
        IsVideoPlaying = true;
        Shown.Add(TripleEngineData.instance.VideoRequestType);
        if (Length is { } seconds)
            After(seconds, Finish);
    }

    /// <summary>The player has watched it to the end.</summary>
    public void Finish()
    {
        OnVideoReward(3, Network, -1, 0);
        OnRewardedVideoClosed(Network);
    }

    /// <summary>The player closes it early.</summary>
    public void Cancel() => OnRewardedVideoClosed(Network);

    /// <summary>It could not be shown, and no other is loaded.</summary>
    public void Fail()
    {
        IsLoaded = false;
        OnRewardedVideoClosed(Network);
    }
}
