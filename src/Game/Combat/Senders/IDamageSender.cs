namespace Skyline.Combat.Senders;

/// <summary>One sender in an attacker's damage chain.</summary>
public interface IDamageSender
{
    IDamageSender Last { get; }

    IDamageSender? Next { get; }

    string Name { get; }

    void SendDamage(DamageSenderArguments arguments);

    /// <summary>Appends a sender or a chain and returns the new last sender.</summary>
    IDamageSender SetNextSender(IDamageSender? nextHandler);
}
