using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units;

namespace Skyline.Skills.Graph.Nodes.Hits;

/// <summary>A splash that spares the main target.</summary>
public sealed class SplashDamageExceptTargetTaskNode : SplashDamageTaskNode
{
    public required UnitSharedVariable Target { get; init; }

    protected override bool IsHit(IUnit unit) => !ReferenceEquals(unit, Target.Value) && base.IsHit(unit);
}
