using Skyline.Units;

namespace Skyline.Combat.Senders;

/// <summary>A step of an attack; the next one follows in any case.</summary>
public abstract class LinearDamageSender(IUnit unit) : IDamageSender
{
    public IDamageSender Last => Next?.Last ?? this;

    public IDamageSender? Next { get; private set; }

    public string Name => GetType().Name;

    protected IUnit Unit { get; } = unit;

    public void SendDamage(DamageSenderArguments arguments)
    {
        ExecuteReceiveDamageStep(arguments);
        Next?.SendDamage(arguments);
    }

    public IDamageSender SetNextSender(IDamageSender? nextHandler)
    {
        var rest = Next;
        Next = nextHandler;
        return nextHandler is null ? this : rest is null ? Last : Last.SetNextSender(rest);
    }

    protected abstract void ExecuteReceiveDamageStep(DamageSenderArguments args);
}
