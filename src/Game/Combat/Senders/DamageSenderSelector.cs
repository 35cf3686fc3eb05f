namespace Skyline.Combat.Senders;

/// <summary>Names a step of an attacker's chain by its class.</summary>
public sealed record DamageSenderSelector(string SenderName);
