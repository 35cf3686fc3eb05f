namespace Skyline.Combat.Senders;

/// <summary>Selects a damage sender by class name.</summary>
public sealed record DamageSenderSelector(string SenderName);
