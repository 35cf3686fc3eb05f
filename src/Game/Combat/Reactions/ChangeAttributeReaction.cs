using Skyline.Units;

namespace Skyline.Combat.Reactions;

/// <summary>Permanently changes the unit's attributes.</summary>
public sealed class ChangeAttributeReaction(IUnit unit) : UnitReaction<ChangeAttributeReactionData>(unit)
{
    protected override void Start()
    {
        Unit.State.Attributes.TryApply(Data.AddAttributes);
        Unit.State.Attributes.TryRemove(Data.RemoveAttributes);
        Complete();
    }
}
