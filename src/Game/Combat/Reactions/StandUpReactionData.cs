namespace Skyline.Combat.Reactions;

/// <summary>The unit gets up.</summary>
public sealed class StandUpReactionData : UnitReactionData
{
    public int StandUpIndex { get; set; }

    /// <summary>Seconds that it still lies.</summary>
    public float StandUpDelay { get; set; }

    public override bool HasDeathValidator => true;
}
