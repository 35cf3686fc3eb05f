using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Side;
using Skyline.Ui.Dialogue.Conversations;
using Skyline.Ui.Hud.Interactions;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Talks to whoever offers it, hurries every line and gives the first answer.</summary>
internal sealed class ConversationTask(GameDriver game) : IAutopilotTask
{
    private InteractionsPopupView? _prompt;
    private ConversationScreenView? _screen;

    public bool IsDue => IsTalking || (game.HasControl && IsTalkOffered && !HasAccepted);

    private bool IsTalkOffered =>
        (_prompt ??= Runtime.Current.Scenes.Find<InteractionsPopupView>()) is { Button: { Object.IsActive: true, IsInteractable: true } };

    /// <summary>Some quest givers can be talked to during their mission.</summary>
    private bool HasAccepted => game.Service<ISideMissionInfoProvider>().CurrentMissionInfo is { Type: not MissionType.DefendObject };

    private bool IsTalking => !game.HasControl
        && (_screen ??= Runtime.Current.Scenes.Find<ConversationScreenView>()) is { IsRunning: true };

    public IEnumerator Play()
    {
        yield return Wait.RealSeconds(0.2f);
        yield return GamepadBot.Tap(IsTalking ? PadButton.South : PadButton.DirectionUp);
    }
}
