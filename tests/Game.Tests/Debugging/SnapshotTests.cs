using Skyline.Content.Startup;
using Skyline.Debugging;
using Skyline.Debugging.Snapshots;
using Skyline.Engine.Storage;
using Skyline.Metagame.Core.SavedGame;
using Skyline.TestSupport;
using Skyline.Units.Player;
using Skyline.Utilities.Randomness;

namespace Skyline.Tests.Debugging;

/// <summary>Snapshots of the real game, through files.</summary>
public sealed class SnapshotTests : GameTest
{
    private readonly DataFolder _folder = new(Directory.CreateTempSubdirectory("snapshots").FullName);
    private readonly GameStart _start;

    public SnapshotTests()
    {
        _start = new GameStart(Game) { Debug = new DebugSession(_folder) };
        _start.Begin();
        while (!Service<IPlayerProvider>().IsPlayerExist && Game.Clock.Frame < 100_000)
        {
            Frames(1);
        }

        Service<IGameSnapshotMediator>().SaveCurrentGameState();
    }

    private string Text => _folder.ReadText(_folder.List(".txt").Single(static name => name != "damaged.txt"));

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(_folder.Path, recursive: true);
    }

    [Fact]
    public void A_damaged_snapshot_changes_nothing_and_says_so()
    {
        var (saved, preferences, seed) = (Service<IGameStateStorage>().Get(), ReadPreferences(), RandomSeedProvider.GuidSeed);
        string[] copies =
        [
            "",
            Text.Replace("RandomSeed;", "RandomSeed;x"),
            Text.Replace("DeviceId;", "DeviceId;other"),
            Text.Replace("\"CampaignProgress\"", "\"Lost\""),
            Text.Replace("\"Inventory\":", "\"Inventory\"["),
            Text.Replace("---PLAYER---", "---INPUTS---\n1;Stick;NaN_0\n---PLAYER---"),
            Text.Replace("---PLAYER---", "---INPUTS---\n1;Camera;1e38_0\n---PLAYER---"),
        ];
        foreach (var copy in copies)
        {
            Logged.Clear();
            _folder.Write("damaged.txt", copy);
            Press("Refresh");
            Press("damaged");
            Assert.StartsWith("The snapshot 'damaged' was not loaded", Logged[^1]);
            Assert.Same(saved, Service<IGameStateStorage>().Get());
            Assert.Equal(preferences, ReadPreferences());
            Assert.Equal(seed, RandomSeedProvider.GuidSeed);
        }
    }

    [Fact]
    public void A_snapshot_reaches_no_other_folder_and_no_other_preference()
    {
        var files = Service<IGameSnapshotIO>();
        var snapshot = (GameSnapshot)GameSnapshotConverter.Convert("Music;off\n" + Text, "../escaped");
        files.Save(snapshot);
        Assert.StartsWith("The snapshot '../escaped' was not saved", Logged[^1]);

        Service<IGameSnapshotLoader>().Upload(snapshot);
        Assert.NotEqual("off", Game.Preferences.GetString("Music"));
    }

    [Fact]
    public void A_reset_leaves_no_preference_behind()
    {
        Press("Reset");
        Assert.True(Game.IsQuitRequested);
        Game.Dispose();
        Assert.Empty(Game.Preferences.Names);
    }

    [Fact]
    public void The_log_test_ends_with_an_unhandled_error()
    {
        Assert.Throws<InvalidOperationException>(() => Press("Test Log Level"));
        Assert.Contains("Catched Test Exception message", Game.DebugPanel!.Console.UnreadError);
    }

    private T Service<T>() where T : class => _start.Services!.Resolve<T>();

    private void Press(string label) =>
        Game.DebugPanel!.Categories.SelectMany(static group => group).Single(o => o.Label == label).Press!();

    private List<string> ReadPreferences() => [.. Game.Preferences.Names.Select(name => name + Game.Preferences.GetString(name))];
}
