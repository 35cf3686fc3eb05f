using Skyline.Ai;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Input;
using Skyline.Play.Tests.Hud;
using Skyline.Presentation.Input;
using Skyline.Ui.Dialogue;
using Skyline.Ui.Dialogue.Conversations;
using Skyline.Ui.Hud;
using Skyline.Ui.Hud.Interactions;
using Skyline.Units;
using static Skyline.Play.Tests.Hud.HudDriver;

namespace Skyline.Play.Tests.Missions;

/// <summary>What is said over the radio as a mission begins.</summary>
public sealed class BriefingScenarios
{
    private readonly MissionRun _run = new();

    private static bool IsRadioOn => Shown<DialoguePopupView>() is [{ Panel.Object.IsActive: true }];

    private static ConversationScreenView? Talk => Shown<ConversationScreenView>().SingleOrDefault();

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

    [Theory]
    [InlineData("accepts", 0)]
    [InlineData("declines", 1)]
    public void A_call_that_has_sent_the_player_to_a_talk_is_not_back_after_it(string act, int answer) => _run.Begin("Encore")
        .Until("the call is heard", static () => IsRadioOn, within: 5)
        .Do("go there", () => _run.Game.Teleport(_run.Place - Maths.Forward * 2f, Maths.Forward))
        .Until("she can be talked to", static () => Shown<InteractionsPopupView>() is [{ Button.IsRunning: true }])
        .Tap(Key.G)
        .Until("she speaks", static () => Talk is not null)
        .Tap(Key.Space)
        .Tap(Key.Space)
        .Until("she asks", static () => Talk!.AnswerButtons[1].Button.IsRunning && !Runtime.Current.Ui.IsLocked)
        .Click(() => Talk!.AnswerButtons[answer].Button)
        .Until($"the player {act} and hurries on", () => _run.Game.HasControl || Hurry(), within: 5)
        .Always("the call is over", 4, static () => !IsRadioOn)
        .Run();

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

    private static bool Hurry()
    {
        Talk?.ViewModel.RequestNextAction.Execute();
        return false;
    }
}
