using Skyline.Skills.Combat;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a combo.</summary>
public sealed class ComboSharedVariable(ComboModel? value = null) : GenericSharedVariable<ComboModel?>(value)
{
    public static implicit operator ComboSharedVariable(ComboModel value) => new(value);
}
