using Skyline.Units;

namespace Skyline.Combat.Reactions;

/// <summary>Switches the unit's gravity as one step of a sequence.</summary>
public sealed class SetGravityReaction(IUnit unit) : UnitReaction<SetGravityReactionData>(unit)
{
    protected override void Start() => Complete();

    protected override void OnComplete() => Unit.Body.Gravity = Data.Gravity;

    protected override void OnInterrupt() => Unit.Body.Gravity = true;
}
