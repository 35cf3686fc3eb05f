using Skyline.Units.Attributes;

namespace Skyline.Combat.Reactions;

/// <summary>Changes what the unit holds.</summary>
public sealed class ChangeAttributeReactionData : UnitReactionData
{
    public List<UnitAttribute> RemoveAttributes { get; init; } = [];

    public List<UnitAttribute> AddAttributes { get; init; } = [];
}
