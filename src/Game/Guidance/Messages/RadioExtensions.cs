using Skyline.Engine.Core.Signals;
using Skyline.Services.Audio;
using Skyline.Ui.Hud;

namespace Skyline.Guidance.Messages;

/// <summary>Says authored messages over the radio.</summary>
public static class RadioExtensions
{
    public static void CallOverRadio(this SignalBus signalBus, IMissionMessageConfigurations messages, MessageId id)
    {
        var message = messages.GetMessage(id);
        GlobalAudioPlayer.PlaySFX(message.AudioKey!);
        signalBus.Fire(new WalkieTalkieMessageSignal(message.Author, message.Message, messages.WalkieTalkieShowTime));
    }
}
