namespace Skyline.Combat.Reactions;

/// <summary>Waits, then lets the unit die if it has to.</summary>
public sealed class CheckDeathReactionData : UnitReactionData
{
    public float CheckDelay { get; set; } = 0.3f;

    public override bool HasDeathValidator => true;
}
