/*
 * Keeps a unit's attributes as flags and derives some of them from others by rules. TryApply and
 * TryRemove go through the Switch methods, which update the set and the list together, and a real
 * change ends in Announce. Announce first re-evaluates the rules if they depend on an attribute
 * involved, then raises the event, so listeners see the derived attributes too. The constructor
 * collects what the rules depend on and evaluates them once.
 */
using Skyline.Units.Attributes;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Units.States;

/// <inheritdoc cref="IUnitAttributesState"/>
public sealed class UnitAttributesState : IUnitAttributesState
{
    /// <summary>
    /// Holds the same attributes as the set, in order of application, for readers and rules; the
    /// set answers Has and detects duplicates.
    /// </summary>
    private readonly List<UnitAttribute> _cachedAttributes = [];
    private readonly HashSet<UnitAttribute> _attributes = [];
    /// <summary>
    /// The attributes that the rules declare as their input. A change of any other one needs no
    /// recalculation.
    /// </summary>
    private readonly HashSet<UnitAttribute> _attributesToAllowRecalculation = [];
    private readonly ICalculatedUnitAttributeCondition[] _dynamicAttributeConditions;

    public UnitAttributesState(params ICalculatedUnitAttributeCondition[] dynamicAttributeConditions)
    {
        _dynamicAttributeConditions = dynamicAttributeConditions;
        foreach (var condition in dynamicAttributeConditions)
        {
            _attributesToAllowRecalculation.UnionWith(condition.AttributesInCondition);
        }

        Recalculate();
    }

    public event Action? OnAttributesChanged;

    public IReadOnlyList<UnitAttribute> Attributes => _cachedAttributes;

    public bool HasAny(IReadOnlyList<UnitAttribute> attributes)
    {
        for (var i = 0; i < attributes.Count; i++)
        {
            if (Has(attributes[i]))
            {
                return true;
            }
        }

        return false;
    }

    public bool Has(UnitAttribute attribute) => _attributes.Contains(attribute);

    public void TryApply(UnitAttribute attribute)
    {
        if (Switch(attribute, true))
        {
            Announce(_attributesToAllowRecalculation.Contains(attribute));
        }
    }

    public void TryApply(IReadOnlyList<UnitAttribute> attributes) => Switch(attributes, true);

    public void TryRemove(UnitAttribute attribute)
    {
        if (Switch(attribute, false))
        {
            Announce(_attributesToAllowRecalculation.Contains(attribute));
        }
    }

    public void TryRemove(IReadOnlyList<UnitAttribute> attributes) => Switch(attributes, false);

    public void Reset()
    {
        // Calculated attributes are cleared too; the recalculation that follows brings back those
        // whose rules still hold.
        _attributes.Clear();
        _cachedAttributes.Clear();
        Announce(true);
        Announce(false);
    }

    public override string ToString() => $"|{string.Concat(_cachedAttributes.Select(static attribute => $"{attribute}|"))}";

    private void Switch(IReadOnlyList<UnitAttribute> attributes, bool isOn)
    {
        var hasChanged = false;
        var isRuled = false;
        for (var i = 0; i < attributes.Count; i++)
        {
            // The operator |= does not short-circuit, so each attribute is switched even after one
            // has changed. The event waits until the whole batch is done.
            hasChanged |= Switch(attributes[i], isOn);
            isRuled |= _attributesToAllowRecalculation.Contains(attributes[i]);
        }

        if (hasChanged)
        {
            Announce(isRuled);
        }
    }

    private bool Switch(UnitAttribute attribute, bool isOn)
    {
        // Add and Remove return false when the set already is as asked; the list is then left
        // alone, which keeps it free of duplicates.
        if (isOn ? !_attributes.Add(attribute) : !_attributes.Remove(attribute))
        {
            return false;
        }

        if (isOn)
        {
            _cachedAttributes.Add(attribute);
        }
        else
        {
            _cachedAttributes.Remove(attribute);
        }

        return true;
    }

    private void Announce(bool isRuled)
    {
        if (isRuled)
        {
            Recalculate();
        }

        OnAttributesChanged?.Invoke();
    }

    /// <summary>Re-evaluates the calculated attributes until they are stable.</summary>
    private void Recalculate()
    {
        // Stable rules need at most one pass each; cyclic ones would loop forever.
        var passes = _dynamicAttributeConditions.Length + 8;
        while (Pass())
        {
            // With 3 rules the limit is 11: if the 11th pass still asks for another, the error is
            // logged and the attributes stay as that pass left them.
            if (--passes == 0)
            {
                DevLogs.LogError($"The rules of these attributes switch each other for ever: {Rules()}");
                return;
            }
        }
    }

    private bool Pass()
    {
        var isDue = false;
        foreach (var condition in _dynamicAttributeConditions)
        {
            var attribute = condition.Attribute;
            // Switch stands first so that it runs for each rule. Another pass is due only if the
            // switched attribute is itself an input of a rule; later rules in this pass already
            // see the change.
            isDue |= Switch(attribute, condition.CanApplyAttribute(_cachedAttributes))
                && _attributesToAllowRecalculation.Contains(attribute);
        }

        return isDue;
    }

    private string Rules() => string.Join(", ", _dynamicAttributeConditions.Select(static condition => condition.Attribute));
}
