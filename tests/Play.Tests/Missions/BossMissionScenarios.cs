using Skyline.Ai;
using Skyline.Engine.Input;
using Skyline.Engine.Rendering;
using Skyline.Missions.Phases;
using Skyline.Play.Tests.Hud;
using Skyline.Units;
using Skyline.World.HeroSense;

namespace Skyline.Play.Tests.Missions;

/// <summary>A mission in which a boss talks before and after his fight.</summary>
[Trait("Length", "Long")]
public sealed class BossMissionScenarios
{
    private readonly MissionRun _run = new();

    private IUnit? Boss => _run.Game.Service<IActiveEnemyProvider>().AliveEnemies.FirstOrDefault();

    [Fact]
    public void The_boss_waits_until_he_has_spoken_and_has_the_last_word()
    {
        var game = _run.Game;
        _run.Begin("OtherBusiness")
            .Until("the talk takes control", () => !game.HasControl, within: 5)
            .Wait(3)
            .Screenshot("before")
            .Expect("he isn't outlined as a target", () => Boss!.Animator.SkinTransform!.Require<Highlight>() is { IsOutlined: false })
            .Until("the fight begins", () => _run.PlayUntil(game.HasControl), within: 60)
            .Expect("nobody was hurt meanwhile", () => game.Hero.Health.Normalize == 1f && Boss!.Health.Normalize == 1f)
            .Tap(Key.V)
            .Until("the hero sense shows him", () => HudDriver.Shown<HeroSenseEnemy>() is [{ IsHighlighted: true }], within: 2)
            .Until("the boss attacks", () => _run.PlayUntil(Boss!.State.Threat > 0.6f), within: 6)
            .Screenshot("tell")
            .Until("he is beaten", () => _run.PlayUntil(Boss is not { Health.Normalize: > 0f }), within: 300)
            .Until("he speaks again", () => !game.HasControl, within: 10)
            .Wait(3)
            .Screenshot("after")
            .Until("the mission is won", () => _run.PlayUntil(_run.State == MissionState.CompleteWithSuccess), within: 60)
            .Play();
    }
}
