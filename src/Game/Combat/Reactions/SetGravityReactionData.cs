namespace Skyline.Combat.Reactions;

/// <summary>Switches gravity for the unit.</summary>
public sealed class SetGravityReactionData : UnitReactionData
{
    public bool Gravity { get; set; }
}
