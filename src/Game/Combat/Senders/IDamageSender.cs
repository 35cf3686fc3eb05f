namespace Skyline.Combat.Senders;

/// <summary>One step of an attack on the attacker's side.</summary>
public interface IDamageSender
{
    IDamageSender Last { get; }

    IDamageSender? Next { get; }

    string Name { get; }

    void SendDamage(DamageSenderArguments arguments);

    /// <summary>Puts a step, or a chain of them, behind this one; gives back the last of all.</summary>
    IDamageSender SetNextSender(IDamageSender? nextHandler);
}
