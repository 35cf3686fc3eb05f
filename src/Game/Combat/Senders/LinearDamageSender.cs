using Skyline.Units;

namespace Skyline.Combat.Senders;

/// <summary>A step of an attack; the next one follows in any case.</summary>
public abstract class LinearDamageSender(IUnit unit) : AbstractDamageSender(unit)
{
    public sealed override void SendDamage(DamageSenderArguments arguments)
    {
        ExecuteReceiveDamageStep(arguments);
        Next?.SendDamage(arguments);
    }

    protected abstract void ExecuteReceiveDamageStep(DamageSenderArguments args);
}
