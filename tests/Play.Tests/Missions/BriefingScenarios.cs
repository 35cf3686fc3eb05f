using Skyline.Ai;
using Skyline.Engine.Core.Signals;
using Skyline.Presentation.Input;
using Skyline.Ui.Hud;
using Skyline.Units;

namespace Skyline.Play.Tests.Missions;

/// <summary>What is said over the radio as a mission begins.</summary>
public sealed class BriefingScenarios
{
    private readonly MissionRun _run = new();

    private IInputFocus Focus => _run.Game.Service<IInputFocus>();

    [Fact]
    public void A_briefing_that_a_talk_has_covered_is_answered_once_and_after_its_end()
    {
        var messages = 0;
        _run.Begin("FirstNight", () => _run.Game.Service<SignalBus>().Subscribe<WalkieTalkieMessageSignal>(() => messages++))
            .Until("the briefing is heard", () => messages == 1, within: 5)
            .Do("a talk covers it", () =>
            {
                UnitUtils.MadeInvulnerable(_run.Game.Hero);
                Focus.AddModal(this);
            })
            .Always("nobody answers", 12, () => messages == 1)
            .Do("the talk ends", () => Focus.RemoveModal(this))
            .Until("the rest is heard", () => messages == 2, within: 1)
            .Until("it is answered", () => messages == 3, within: 12)
            .Always("once", 10, () => messages == 3)
            .Run();
    }

    [Fact]
    public void What_happens_meanwhile_is_spoken_of_after_the_briefing()
    {
        var messages = 0;
        _run.Begin("OtherBusiness", () => _run.Game.Service<SignalBus>().Subscribe<WalkieTalkieMessageSignal>(() => messages++))
            .Until("the rest of the briefing follows the talk", () => _run.PlayUntil(messages == 2), within: 60)
            .Do("hurt the boss", () =>
            {
                UnitUtils.MadeInvulnerable(_run.Game.Hero);
                _run.Game.Service<IActiveEnemyProvider>().AliveEnemies.Single().Health.Normalize = 0.8f;
            })
            .Always("it can be read", 5, () => messages == 2)
            .Until("the loudspeaker is spoken of", () => messages == 3, within: 8)
            .Run();
    }
}
