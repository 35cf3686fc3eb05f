namespace Skyline.Combat.Reactions;

/// <summary>The unit flinches, then gets up.</summary>
public sealed class HitAndStandUpReactionData : UnitReactionData
{
    /// <summary>Seconds; 0 takes as long as the animation.</summary>
    public float RecoveryDuration { get; set; }

    public int HitIndex { get; set; }

    public override bool HasDeathValidator => true;
}
