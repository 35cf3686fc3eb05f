namespace Skyline.Combat.Reactions;

/// <summary>The unit is thrown off its feet.</summary>
public sealed class KnockdownReactionData : UnitReactionData
{
    public override bool HasDeathValidator => true;
}
