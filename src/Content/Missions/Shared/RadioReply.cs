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
    private const float Pause = 0.5f;

    private SignalBus _signalBus = null!;
    private IMissionMessageConfigurations _messages = null!;
    private IMissionMessagePresenter _presenter = null!;
    private IDisposable? _subscription;
    private bool _isBriefed;

    [Inject]
    public void Construct(SignalBus signalBus, IMissionMessageConfigurations messages, IMissionMessagePresenter presenter)
    {
        _signalBus = signalBus;
        _messages = messages;
        _presenter = presenter;
    }

    protected override void OnEnabled()
    {
        _subscription = _signalBus.Subscribe<WalkieTalkieMessageSignal>(Hear);
        _presenter.OnMessageHide += Reply;
    }

    protected override void OnDisabled()
    {
        _subscription?.Dispose();
        _presenter.OnMessageHide -= Reply;
    }

    private void Hear(WalkieTalkieMessageSignal heard) => _isBriefed |= heard.Message == _messages.GetMessage(briefing).Message;

    /// <summary>Not before the briefing is over: if a talk covers it, the rest of it follows the talk.</summary>
    private void Reply()
    {
        if (_isBriefed)
        {
            _isBriefed = false;
            this.WaitAndStart(Pause, () => _signalBus.CallOverRadio(_messages, reply));
        }
    }
}
