namespace Skyline.Combat.Reactions;

/// <summary>The unit falls down where it is.</summary>
public sealed class FallDownReactionData : UnitReactionData
{
    public override bool HasDeathValidator => true;
}
