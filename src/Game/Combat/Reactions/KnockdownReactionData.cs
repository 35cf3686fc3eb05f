namespace Skyline.Combat.Reactions;

/// <summary>The unit is knocked down.</summary>
public sealed class KnockdownReactionData : UnitReactionData
{
    public override bool HasDeathValidator => true;
}
