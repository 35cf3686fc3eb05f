using Skyline.Units.Attributes;

namespace Skyline.Combat.Reactions;

/// <summary>Changes the unit's attributes.</summary>
public sealed class ChangeAttributeReactionData : UnitReactionData
{
    public List<UnitAttribute> RemoveAttributes { get; init; } = [];

    public List<UnitAttribute> AddAttributes { get; init; } = [];
}
