using Skyline.Units;

namespace Skyline.Combat.Senders;

/// <summary>A step that can end an attack: those behind it never see it.</summary>
public abstract class ConditionalDamageSender(IUnit unit) : AbstractDamageSender(unit)
{
    public sealed override void SendDamage(DamageSenderArguments arguments)
    {
        if (IsNeedStartNextSender(arguments))
        {
            Next?.SendDamage(arguments);
        }
    }

    protected abstract bool IsNeedStartNextSender(DamageSenderArguments args);
}
