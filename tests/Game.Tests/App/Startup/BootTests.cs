using Skyline.Content.City;
using Skyline.Content.Startup;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Storage;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Chain;
using Skyline.Services.Reporting;
using Skyline.Storage;
using Skyline.Tests.App.Migration;

namespace Skyline.Tests.App.Startup;

/// <summary>The whole game from its start, with all its services and without a window.</summary>
public sealed class BootTests : IDisposable
{
    private const float FrameTime = 1f / 60f;
    private const int MostFrames = 600;

    private readonly DirectoryInfo _place = Directory.CreateTempSubdirectory("skyline-boot");
    private readonly List<string> _lines = [];
    private readonly List<string> _errors = [];
    private string? _failingStep;

    public BootTests() => Log.Written += Hear;

    private DataFolder Folder => new(Path.Combine(_place.FullName, "data"));

    public void Dispose()
    {
        Log.Written -= Hear;
        TechFunnelLogger.IsEnabled = false;
        _place.Delete(recursive: true);
    }

    [Fact]
    public void A_first_start_goes_step_by_step_and_the_next_one_continues_its_game()
    {
        TechFunnelLogger.IsEnabled = true;
        Play(static game => game.Player.Nickname = "Ada");
        Assert.Equal(
            [
                "AfterAssembliesLoaded", "BeforeSplashScreen", "BeforeSceneLoad",
                "ServicesInstaller.Begin", "ServicesInstaller.End", "GlobalInstaller.Begin", "GlobalInstaller.End",
                "ViewMediatorInstaller.Begin", "ViewMediatorInstaller.End", "EntryPointInstaller.Begin", "EntryPointInstaller.End",
                "AttributionService.Begin", "AttributionService.End", "AfterSceneLoad",
                "Game.Initialize", "BootstrapState.Enter", "BootstrapState.Exit",
                "ServicesInitializeState.Enter", "AnalyticsApp.Begin", "AnalyticsApp.End", "LoadRemoteData.Begin", "LoadRemoteData.End",
                "ModifyGameConfig.Begin", "ModifyGameConfig.End", "ServicesInitializeState.Exit",
                "GameInitializeState.Enter", "GameInitializeState.Exit", "PreloadedState.Enter", "PreloadedState.Exit",
                "LoadLevelState.Enter", "LoadScene.Begin", "LoadScene.End", "SpawnPlayer.Begin", "SpawnPlayer.End", "LoadLevelState.Exit",
                "StartMission.Begin", "StartMission.End", "InitializeAdService.Begin", "InitializeAdService.End", "GameLoaded",
            ],
            _lines.Where(static line => line.StartsWith("[TechFunnelLogger]: TF.", StringComparison.Ordinal))
                .Select(static line => line["[TechFunnelLogger]: TF.".Length..line.IndexOf('=')]));

        Play(static game => Assert.Equal("Ada", game.Player.Nickname));
        Assert.Empty(_errors);
    }

    [Fact]
    public void The_oldest_saved_game_is_brought_up_to_date_and_played()
    {
        Play(static _ => { });
        Store(SavedGames.From3X10);
        Play(static game => Assert.Equal((AppVersion.Current, 1250), (game.ClientVersion, game.Inventory.Cash.Amount)));
        Assert.Empty(_errors);
    }

    [Fact]
    public void A_damaged_game_can_be_replaced_by_its_last_copy_or_by_a_new_one()
    {
        Play(static game => game.Player.Nickname = "Ada");
        Play(static _ => { });
        Damage();
        Play(static game => Assert.Equal("Ada", game.Player.Nickname), "startup.failed.restore");
        Damage();
        Play(static game => Assert.Equal("Player", game.Player.Nickname), "startup.failed.new");
    }

    [Theory]
    [InlineData("startup.failed.again", "Ada")]
    [InlineData("startup.failed.new", "Player")]
    public void Without_its_key_a_game_waits_untouched_until_the_key_is_back_or_the_player_gives_it_up(string choice, string nickname)
    {
        Play(static game => game.Player.Nickname = "Ada");
        var saved = Folder.ReadText("preferences.json");
        Folder.Rename("installation.key", "mislaid");
        File.Delete(Folder.PathOf("installation.copy.key"));
        Play(game => Assert.Equal(nickname, game.Player.Nickname), choice, runtime =>
        {
            runtime.Preferences.Set("Music", false);
            runtime.Preferences.Save();
            Assert.Equal(saved, Folder.ReadText("preferences.json"));
            Folder.Rename("mislaid", "installation.key");
        });
        Assert.Contains("installation.key", Assert.Single(_errors));
        Assert.Equal(choice == "startup.failed.new", Folder.Exists("preferences.json.damaged"));
    }

    [Fact]
    public void A_game_that_another_program_holds_open_is_not_pushed_aside_by_a_new_one()
    {
        Play(static game => game.Player.Nickname = "Ada");
        var reader = File.Open(Folder.PathOf("preferences.json"), FileMode.Open, FileAccess.Read, FileShare.None);
        Play(static game => Assert.Equal("Ada", game.Player.Nickname), "startup.failed.again", runtime =>
        {
            Assert.True(DataFolder.IsRefusal(runtime.Preferences.LoadFailure!));
            reader.Dispose();
        });
    }

    [Theory]
    [InlineData("DeviceId", null)]
    [InlineData("GameState_", "startup.failed.restore")]
    public void A_lost_entry_never_starts_a_new_game_silently(string lost, string? choice)
    {
        Play(static game => game.Player.Nickname = "Ada");
        Play(static _ => { });
        var preferences = new Preferences(Folder);
        preferences.Delete(preferences.Names.Where(name => name.StartsWith(lost, StringComparison.Ordinal)).MinBy(name => name.Length)!);
        preferences.Save();

        Play(static game => Assert.Equal("Ada", game.Player.Nickname), choice);
    }

    [Theory]
    [InlineData("startup.failed.again", "Ada")]
    [InlineData("startup.failed.again", "Ada", true)]
    [InlineData("startup.failed.unsaved", "Player")]
    public void A_game_on_a_drive_that_is_connected_too_late_is_read_at_the_next_try_and_never_overwritten(
        string choice, string nickname, bool isPlayedMeanwhile = false)
    {
        Play(static game => game.Player.Nickname = "Ada");
        var away = $"{Folder.Path}-away";
        Directory.Move(Folder.Path, away);
        File.WriteAllText(Folder.Path, "Nothing can be written here.");
        Play(game => Assert.Equal((nickname, false), (game.Player.Nickname, Folder.TryClaim())), choice, spoilServices: _ =>
        {
            File.Delete(Folder.Path);
            Directory.Move(away, Folder.Path);
            if (isPlayedMeanwhile)
            {
                var other = Folder;
                Assert.True(other.TryClaim());
                Choose(choice);
                Wait(static () => Runtime.Current.Scenes.FindAll<Label>().Exists(static label => label.Text.Contains("already running")));
                other.Release();
            }
        });

        Play(static game => Assert.Equal("Ada", game.Player.Nickname));
    }

    [Fact]
    public void A_start_that_fails_on_the_way_can_be_tried_again()
    {
        Play(static _ => { }, "startup.failed.again", static runtime =>
            runtime.Scenes.Register(CityScene.Name, static () => throw new IOException("No city")));
        Assert.Contains("No city", Assert.Single(_errors));
    }

    [Theory]
    [InlineData("EntryPointInstaller.End")]
    [InlineData("ServicesInitializeState.Enter")]
    [InlineData("GameInitializeState.Enter")]
    [InlineData("PreloadedState.Exit")]
    [InlineData("InitializeAdService.Begin")]
    public void A_failure_at_any_step_ends_on_a_window_that_lets_the_player_try_again(string step)
    {
        Play(static game => game.Player.Nickname = "Ada");
        TechFunnelLogger.IsEnabled = true;
        _failingStep = $"TF.{step}=";
        Play(static game => Assert.Equal("Ada", game.Player.Nickname), "startup.failed.again");
        Assert.Contains(step, Assert.Single(_errors));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    [Trait("Length", "Long")]
    public void A_game_that_fails_before_it_can_be_played_is_not_taken_for_a_good_one(bool isLoggedIn)
    {
        Play(static game => game.Player.Nickname = "Ada");
        Play(static game => game.Player.Nickname = "Bob");
        Play(static game => Assert.Equal("Ada", game.Player.Nickname), "startup.failed.restore", spoilServices: services =>
        {
            var signals = services.Resolve<SignalBus>();
            if (isLoggedIn)
            {
                signals.Subscribe<CampaignMissionPreparedSignal>(Fail);
            }
            else
            {
                signals.Subscribe<LoginCompleteSignal>(Fail);
            }
        });
        Assert.Contains("No way in", Assert.Single(_errors));

        static void Fail() => throw new IOException("No way in");
    }

    /// <summary>Starts the game, makes a choice if the start fails, waits until the player is in the city, and looks at his game.</summary>
    private void Play(
        Action<GameState> check, string? choice = null, Action<Runtime>? spoil = null, Action<Container>? spoilServices = null)
    {
        using var runtime = new Runtime(preferences: new Preferences(Folder));
        var start = new GameStart(runtime, Folder);
        spoil?.Invoke(runtime);
        start.Begin();
        spoilServices?.Invoke(start.Services!);
        if (choice is not null)
        {
            Choose(choice);
        }

        Wait(() =>
        {
            // An older saved game is greeted with the news of district progression.
            runtime.Scenes.FindAll<Button>().Find(static button => button.Object.Name is "Close" or "Main" or "Back")?.Click();
            return runtime.Input.CapturesPointer && start.Services!.Resolve<GameOpening>().IsOver;
        });
        Assert.Equal(CityScene.Name, runtime.Scenes.Current.Name);
        Assert.Empty(start.Services!.Validate());
        var storage = start.Services.Resolve<IGameStateStorage>();
        check(storage.Get());
        storage.Save(storage.Get());
    }

    private void Choose(string choice)
    {
        var runtime = Runtime.Current;
        Wait(() => runtime.Scenes.FindAll<Button>().Exists(button => button.Object.Name == choice));
        runtime.Frame(FrameTime);
        runtime.Frame(FrameTime);
        Assert.False(runtime.Input.CapturesPointer);
        runtime.Scenes.FindAll<Button>().Single(button => button.Object.Name == choice).Click();
    }

    private void Wait(Func<bool> condition)
    {
        for (var frame = 0; frame < MostFrames && !condition(); frame++)
        {
            Runtime.Current.Frame(FrameTime);
        }

        Assert.True(condition(), $"The game did not get that far. {string.Join(Environment.NewLine, _errors)}");
    }

    private void Damage() => Store("{ half a ga");

    private void Store(string savedGame)
    {
        var preferences = new Preferences(Folder);
        preferences.SetProtected(GameStateStorage.GameStateKey(preferences.GetString("DeviceId")), savedGame);
        preferences.Save();
    }

    private void Hear(LogLevel level, string line)
    {
        (level == LogLevel.Error ? _errors : _lines).Add(line);
        if (_failingStep is not null && line.Contains(_failingStep, StringComparison.Ordinal))
        {
            _failingStep = null;
            throw new IOException($"No way on: {line}");
        }
    }
}
