using Skyline.Units;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a unit.</summary>
public sealed class UnitSharedVariable(AbstractUnit? value = null) : GenericSharedVariable<AbstractUnit?>(value)
{
    /// <summary>The unit, or null once it has been destroyed.</summary>
    public AbstractUnit? Existing => Value is { IsExist: true } unit ? unit : null;

    public static implicit operator UnitSharedVariable(AbstractUnit value) => new(value);
}
