namespace Skyline.Units.Services;

/// <summary>What a message looks like: its kind and whom it is about.</summary>
public sealed record MessageViewCondition(CombatMessageType CombatMessageType, UnitType UnitReceiver);
