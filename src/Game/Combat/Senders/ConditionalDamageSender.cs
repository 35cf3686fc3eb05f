/*
 * Passes the arguments on only when the subclass's check succeeds; otherwise the chain ends here,
 * and the caller gets no result to tell.
 */
using Skyline.Units;

namespace Skyline.Combat.Senders;

/// <summary>A sender that can stop the chain.</summary>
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
