using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow;
using Skyline.Units.Player;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Changes to Velkar for a delivery: with the others the bot seldom beats a clock.</summary>
internal sealed class CourierTask(GameDriver game) : IAutopilotTask
{
    public bool IsDue => game.HasControl && game.Hero.State.IsOnGround
        && game.Service<ICurrentMissionInfoProvider>().CurrentMissionInfo is { Type: MissionType.Delivery }
        && game.Service<IHeroesSquadService>().Members[0] is { IsSelected: false, HealthNormalized.Value: > 0f };

    public IEnumerator Play()
    {
        yield return Wait.RealSeconds(0.3f);
        GameDriver.Press(Key.One);
        yield return Wait.RealSeconds(0.1f);
        GameDriver.Release(Key.One);
    }
}
