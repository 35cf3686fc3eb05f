using Skyline.Content.City;
using Skyline.Content.Startup;
using Skyline.Engine.Diagnostics;
using Skyline.Engine.Running;
using Skyline.Engine.Storage;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Services.Analytics;

namespace Skyline.Tests.App.Startup;

/// <summary>The whole game from its start, with all its services and without a window.</summary>
public sealed class BootTests : IDisposable
{
    private const float FrameTime = 1f / 60f;
    private const int MostFrames = 600;

    private readonly DirectoryInfo _place = Directory.CreateTempSubdirectory("skyline-boot");
    private readonly List<string> _lines = [];
    private readonly List<string> _errors = [];

    public BootTests() => Log.Written += Hear;

    public void Dispose()
    {
        Log.Written -= Hear;
        TechFunnelLogger.IsEnabled = false;
        _place.Delete(recursive: true);
    }

    [Fact]
    public void A_first_start_makes_a_game_and_the_next_one_continues_it()
    {
        TechFunnelLogger.IsEnabled = true;
        var createdAt = Play(static game => game.CreatedAt);
        Assert.Equal(
            [
                "ServicesInstaller.Begin", "ServicesInstaller.End", "GlobalInstaller.Begin", "GlobalInstaller.End",
                "EntryPointInstaller.Begin", "EntryPointInstaller.End", "AttributionService.Begin", "AttributionService.End",
                "Game.Initialize", "BootstrapState.Enter", "BootstrapState.Exit",
                "ServicesInitializeState.Enter", "AnalyticsApp.Begin", "AnalyticsApp.End", "LoadRemoteData.Begin", "LoadRemoteData.End",
                "ModifyGameConfig.Begin", "ModifyGameConfig.End", "ServicesInitializeState.Exit",
                "GameInitializeState.Enter", "GameInitializeState.Exit", "PreloadedState.Enter", "PreloadedState.Exit",
                "LoadLevelState.Enter", "LoadScene.Begin", "LoadScene.End", "LoadLevelState.Exit",
            ],
            _lines.Where(static line => line.StartsWith("[TechFunnelLogger]: TF.", StringComparison.Ordinal))
                .Select(static line => line["[TechFunnelLogger]: TF.".Length..line.IndexOf('=')]));

        Assert.Equal(createdAt, Play(static game => game.CreatedAt));
        Assert.Empty(_errors);
    }

    /// <summary>Starts the game, waits until the player is in the city, looks at the saved game and leaves.</summary>
    private T Play<T>(Func<GameState, T> look)
    {
        var folder = new DataFolder(_place.FullName);
        using var runtime = new Runtime(preferences: new Preferences(folder));
        var start = GameStart.Begin(runtime, folder);
        for (var frame = 0; frame < MostFrames && runtime.Scenes.Current.Name != CityScene.Name; frame++)
        {
            runtime.Frame(FrameTime);
        }

        Assert.Equal(CityScene.Name, runtime.Scenes.Current.Name);
        return look(start.Services!.Resolve<IGameStateStorage>().Get());
    }

    private void Hear(LogLevel level, string line) => (level == LogLevel.Error ? _errors : _lines).Add(line);
}
