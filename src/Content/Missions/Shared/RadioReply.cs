using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Guidance.Messages;
using Skyline.Ui.Hud;
using Skyline.Utilities.Coroutines;

namespace Skyline.Content.Missions.Shared;

/// <summary>Somebody else on the radio has an answer to a mission's briefing.</summary>
internal sealed class RadioReply(MessageId briefing, MessageId reply) : Component
{
    private SignalBus _signalBus = null!;
    private IMissionMessageConfigurations _messages = null!;
    private IDisposable? _subscription;

    [Inject]
    public void Construct(SignalBus signalBus, IMissionMessageConfigurations messages) => (_signalBus, _messages) = (signalBus, messages);

    protected override void OnEnabled() => _subscription = _signalBus.Subscribe<WalkieTalkieMessageSignal>(Hear);

    protected override void OnDisabled() => _subscription?.Dispose();

    private void Hear(WalkieTalkieMessageSignal heard)
    {
        if (heard.Message == _messages.GetMessage(briefing).Message)
        {
            this.WaitAndStart(_messages.WalkieTalkieShowTime + 0.5f, () => _signalBus.CallOverRadio(_messages, reply));
        }
    }
}
