using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Services;
using Skyline.Tests.Metagame.Features;

namespace Skyline.Tests.Metagame.Core.Services;

public sealed class PlayerRecordTests : IDisposable
{
    private readonly MetagameFixture _stage = MetagameFixture.Shipped();

    public PlayerRecordTests() => _stage.NewGame();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Slow_frames_are_kept_as_rounded_percentages_of_the_last_play()
    {
        var stats = _stage.Get<IInternalStatsProvider>();
        Assert.Null(stats.GetAvgSlowFrameRatio(5));

        stats.AddSlowFrameRatio(3, 0.125);
        Assert.Equal(12, stats.GetAvgSlowFrameRatio(3));
        stats.AddSlowFrameRatio(3, 0.375);
        stats.AddSlowFrameRatio(4, 0.15);
        stats.AddSlowFrameRatio(9, 0.9);

        Assert.Equal((null, 38, 26), (stats.GetAvgSlowFrameRatio(2), stats.GetAvgSlowFrameRatio(3), stats.GetAvgSlowFrameRatio(5)));
    }

    [Fact]
    public void What_the_player_watches_is_counted()
    {
        var stats = _stage.Get<IInternalStatsProvider>();
        _stage.Saved.CampaignProgress.CurrentLevel = 6;

        stats.WatchAd();
        stats.WatchAd();
        stats.WatchRewardedAd();
        stats.WatchInterstitialAd();
        stats.IncrementStatValue("Jumps");
        stats.IncrementStatValue("Jumps");

        Assert.Equal((2, 1, 6, 1), (
            stats.AdWatchedCount, stats.RewardedAdWatchedCount, stats.RewardedAdLastWatchedAtCampaignLevel,
            stats.InterstitialAdWatchedCount));
        Assert.Equal((2, 0), (stats.GetStatValue("Jumps"), stats.GetStatValue("Falls")));
    }

    [Fact]
    public void Tags_are_on_or_off_or_unknown()
    {
        var tags = _stage.Get<IPlayerTagsService>();
        Assert.False(tags.IsTagExist("Suspect"));

        tags.SetTagActive("Suspect", false);
        tags.SetTagActive("Tester", true);

        Assert.True(tags.IsTagExist("Suspect") && !tags.IsTagActive("Suspect"));
        Assert.Equal(["Tester"], tags.GetAllActiveTags());
    }

    [Fact]
    public void A_lesson_is_learnt_once_and_tutorials_hear_of_it()
    {
        var heard = 0;
        _stage.Signals.Subscribe<TutorialForceUpdateSignal>(() => heard++);
        var tutorials = _stage.Get<ITutorialService>();

        tutorials.AddEvent(new TutorialEventId("Visited"));
        tutorials.AddEvent(new TutorialEventId("Visited"));
        tutorials.CompleteSequence("Swing");
        tutorials.CompleteSequence("Swing");

        Assert.True(tutorials.HasEvent(new TutorialEventId("Visited")));
        Assert.Equal((1, 1), (heard, tutorials.GetCompletedSequences().Count));
    }

    [Fact]
    public void The_device_decides_on_the_quality_until_the_player_does()
    {
        var quality = _stage.Get<IQualitySettingsService>();
        var settings = _stage.Get<IGameConfigProvider>().Get().QualitySettings;
        settings.IsQualityLevelControlEnabled = true;
        settings.IsForceLowQualityForRAMThresholdEnabled = true;
        settings.ForceLowQualityForRAMThreshold = 2000;

        Assert.Equal(QualityLevel.Low, quality.GetQualityLevel(1000, 1999));
        Assert.Equal(QualityLevel.High, quality.GetQualityLevel(1000, 2000));
        settings.IsQualityLevelControlEnabled = false;
        Assert.Equal(QualityLevel.Medium, quality.GetQualityLevel(1000, 1999));

        quality.SetQualityLevel(QualityLevel.High);
        Assert.Equal(QualityLevel.High, quality.GetQualityLevel(0, 0));
    }
}
