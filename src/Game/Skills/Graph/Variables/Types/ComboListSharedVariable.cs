using Skyline.Skills.Combat;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a list of combos.</summary>
public sealed class ComboListSharedVariable(List<ComboModel>? value = null) : GenericSharedVariable<List<ComboModel>?>(value)
{
    public static implicit operator ComboListSharedVariable(List<ComboModel> value) => new(value);
}
