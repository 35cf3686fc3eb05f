using Skyline.Units;

namespace Skyline.Combat.Senders;

/// <summary>A sender that always continues the chain.</summary>
public abstract class LinearDamageSender(IUnit unit) : AbstractDamageSender(unit)
{
    public sealed override void SendDamage(DamageSenderArguments arguments)
    {
        ExecuteReceiveDamageStep(arguments);
        Next?.SendDamage(arguments);
    }

    protected abstract void ExecuteReceiveDamageStep(DamageSenderArguments args);
}
