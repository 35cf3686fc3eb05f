using Skyline.Units.Attributes;

namespace Skyline.Units.States;

/// <summary>A unit's current attributes. They are flags, not counters: one removal undoes repeated applications.</summary>
public interface IUnitAttributesState
{
    /// <summary>Once for every call that changed something.</summary>
    event Action? OnAttributesChanged;

    /// <summary>The live list, in the order of application.</summary>
    IReadOnlyList<UnitAttribute> Attributes { get; }

    bool HasAny(IReadOnlyList<UnitAttribute> attributes);

    bool Has(UnitAttribute attribute);

    void TryApply(UnitAttribute attribute);

    void TryApply(IReadOnlyList<UnitAttribute> attributes);

    void TryRemove(UnitAttribute attribute);

    void TryRemove(IReadOnlyList<UnitAttribute> attributes);

    /// <summary>Removes all attributes except the calculated ones.</summary>
    void Reset();
}
