using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Guidance.Messages;
using Skyline.Units;

namespace Skyline.World.Districts;

/// <summary>A trigger before the barrier of a locked district: whoever comes near hears over the radio why it is closed.</summary>
public sealed class DistrictLockerMessage(MessageId messageId) : Component
{
    /// <summary>Seconds for which a hero may come back without hearing it again.</summary>
    private const float Pause = 60f;

    private SignalBus _signalBus = null!;
    private IMissionMessageConfigurations _messages = null!;
    private double _nextTime;

    [Inject]
    public void Construct(SignalBus signalBus, IMissionMessageConfigurations messages)
    {
        _signalBus = signalBus;
        _messages = messages;
    }

    protected override void OnTriggerEntered(Collider other)
    {
        if (other.Object.Layer != UnitUtils.PlayerLayer || Runtime.Clock.GameTime < _nextTime)
        {
            return;
        }

        _nextTime = Runtime.Clock.GameTime + Pause;
        _signalBus.CallOverRadio(_messages, messageId);
    }
}
