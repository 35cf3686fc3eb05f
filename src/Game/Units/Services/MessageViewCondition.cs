namespace Skyline.Units.Services;

/// <summary>What a message looks like: its kind and whom it is about.</summary>
public sealed record MessageViewCondition(CombatMessageType CombatMessageType, UnitType UnitReceiver)
{
    /// <summary>Whether a look that is kept under this condition serves the other: it may list more kinds, but no other side.</summary>
    public bool Covers(MessageViewCondition other) =>
        CombatMessageType.HasFlag(other.CombatMessageType) && UnitReceiver == other.UnitReceiver;
}
