using Skyline.Units.Attributes;

namespace Skyline.Units.States;

/// <summary>The attributes that a unit holds at the moment. They are flags: applied twice, they go with one removal.</summary>
public interface IUnitAttributesState
{
    /// <summary>Once for every call that changed something.</summary>
    event Action? OnAttributesChanged;

    /// <summary>The live list, in the order in which the attributes came.</summary>
    IReadOnlyList<UnitAttribute> Attributes { get; }

    bool HasAny(IReadOnlyList<UnitAttribute> attributes);

    bool Has(UnitAttribute attribute);

    void TryApply(UnitAttribute attribute);

    void TryApply(IReadOnlyList<UnitAttribute> attributes);

    void TryRemove(UnitAttribute attribute);

    void TryRemove(IReadOnlyList<UnitAttribute> attributes);

    /// <summary>Removes all but what follows from the unit's rules.</summary>
    void Reset();
}
