using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Desktop;
using Skyline.Engine.Scenarios;
using Skyline.Metagame.Core.SavedGame;
using Skyline.TestSupport;
using Skyline.TestSupport.Autopilot;

namespace Skyline.Play.Tests;

/// <summary>The campaign's beginning with every frame rendered, so that the renderer meets cutscenes, fights and reward screens.</summary>
[Trait("Length", "Long")]
public sealed class FirstMissionsInWindow(VirtualScreen screen) : IClassFixture<VirtualScreen>
{
    private const int Missions = 3;

    private readonly GameDriver _game = new() { PlaysCampaign = true };
    private CampaignAutopilot _autopilot = null!;

    private GameState Saved => _game.Service<IGameStateStorage>().Get();

    [Fact]
    public void They_are_played_drawn_and_paid()
    {
        Assert.SkipUnless(screen.IsAvailable, "There is neither a display nor Xvfb.");
        using var runtime = new Runtime(new ManualTimeSource(), seed: Scenario.Seed);
        using var window = new GameWindow(
            runtime, new WindowSettings { Width = 320, Height = 180, FrameTime = Scenario.FrameTime, IsSilent = true });
        var cash = 0;
        _game.Starting = () => _autopilot = new CampaignAutopilot(_game);
        var scenario = _game.Begin("The first missions")
            .Do("count the cash", () => cash = Saved.Inventory.Cash.Amount)
            .Do("the city is drawn", () => ScreenshotAssert.AssertIsFull(window.ReadScreen()))
            .Until("they are won", () => Play(Saved.CampaignProgress.CurrentLevel > Missions), within: 400)
            .Until("a reward screen opens", () => Play(_autopilot.Activity == nameof(RewardScreensTask)), within: 30)
            .Expect("they have paid", () => Saved.Inventory.Cash.Amount > cash)
            .Until("the next one begins", () => Play(_game.HasControl), within: 60)
            .Wait(1)
            .Do("the city is drawn again", () => ScreenshotAssert.AssertIsFull(window.ReadScreen()));
        using var player = new ScenarioPlayer(scenario, runtime);
        while (!player.IsOver)
        {
            window.Frame();
        }

        player.ThrowIfFailed();
    }

    private bool Play(bool isDone)
    {
        _autopilot.Tick();
        return isDone;
    }
}
