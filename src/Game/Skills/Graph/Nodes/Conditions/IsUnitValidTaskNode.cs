using Skyline.Skills.Framework.Search;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Conditions;

/// <summary>True when a target search's volume finds the target.</summary>
public sealed class IsUnitValidTaskNode : ConditionTaskNode
{
    public required UnitSharedVariable Unit { get; init; }

    public required UnitSharedVariable Target { get; init; }

    public required SearchUnitConfigSharedVariable SearchConfig { get; init; }

    protected override bool ConditionResult =>
        Unit.Value is { } unit && Target.Value is { } target && SearchConfig.Value is { } search
        && search.GetScanner(Context.Launcher.ConfigProvider.Get<TargetsSearchConfig>()!).GetTargets(unit, [target]).Count > 0;
}
