namespace Skyline.Units.Services;

/// <summary>Selects a message's style by its type and the unit's team.</summary>
public sealed record MessageViewCondition(CombatMessageType CombatMessageType, UnitType UnitReceiver)
{
    /// <summary>True if the teams match and this condition's types include the other's.</summary>
    public bool Covers(MessageViewCondition other) =>
        CombatMessageType.HasFlag(other.CombatMessageType) && UnitReceiver == other.UnitReceiver;
}
