using Skyline.Content.Audio;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Guidance.Messages;
using Skyline.Services.Audio;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Shared;

/// <summary>Lets the whole street hear a radio message.</summary>
internal sealed class Broadcast : Component
{
    private SignalBus _signals = null!;
    private IMissionMessageConfigurations _messages = null!;

    [Inject]
    public void Construct(SignalBus signals, IMissionMessageConfigurations messages) => (_signals, _messages) = (signals, messages);

    public void Say(MessageId id, SoundDefinition sound)
    {
        var message = _messages.GetMessage(id);
        GlobalAudioPlayer.PlaySFXAtPosition(sound.Key, Object.Position);
        _signals.Fire(new WalkieTalkieMessageSignal(message.Author, message.Message, _messages.WalkieTalkieShowTime));
    }
}
