/*
 * Links senders into a singly linked chain, in which each subclass decides how to pass the
 * arguments on.
 */
using Skyline.Units;

namespace Skyline.Combat.Senders;

/// <summary>Base of the senders in an attacker's damage chain.</summary>
public abstract class AbstractDamageSender(IUnit unit) : IDamageSender
{
    public IDamageSender Last => Next?.Last ?? this;

    public IDamageSender? Next { get; private set; }

    public string Name => GetType().Name;

    protected IUnit Unit { get; } = unit;

    public abstract void SendDamage(DamageSenderArguments arguments);

    /// <summary>
    /// Inserts a sender or a whole chain after this one and returns the end: B set on A -&gt; C
    /// gives A -&gt; B -&gt; C and returns C. Null cuts off the rest and returns this sender.
    /// </summary>
    public IDamageSender SetNextSender(IDamageSender? nextHandler)
    {
        var rest = Next;
        Next = nextHandler;
        return nextHandler is null ? this : rest is null ? Last : Last.SetNextSender(rest);
    }
}
