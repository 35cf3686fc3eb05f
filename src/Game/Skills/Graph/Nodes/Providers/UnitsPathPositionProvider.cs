using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Providers;

/// <summary>A path through one bone of each unit of a list, or of its first ones.</summary>
public sealed class UnitsPathPositionProvider : AbstractPathProviderTaskNode
{
    public required UnitListSharedVariable Units { get; init; }

    public required BoneSharedVariable TargetBone { get; init; }

    public bool TakeAllUnits { get; init; }

    public int TargetsCount { get; init; }

    public override IReadOnlyList<IPositionProvider> Path =>
        [.. Require(Units).Take(TakeAllUnits ? int.MaxValue : TargetsCount).Select(unit => new UnitPositionProvider(unit, TargetBone))];
}
