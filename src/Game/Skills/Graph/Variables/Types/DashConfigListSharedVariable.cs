namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a list of dashes.</summary>
public sealed class DashConfigListSharedVariable(List<DashConfig>? value = null) : GenericSharedVariable<List<DashConfig>?>(value)
{
    public static implicit operator DashConfigListSharedVariable(List<DashConfig> value) => new(value);
}
