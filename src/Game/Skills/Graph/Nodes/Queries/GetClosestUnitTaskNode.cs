using System.Numerics;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units;

namespace Skyline.Skills.Graph.Nodes.Queries;

/// <summary>Moves a hero's target on to the other unit that is nearest to a point.</summary>
public sealed class GetClosestUnitTaskNode : UnitTaskNode
{
    public required Vector3SharedVariable Position { get; init; }

    public required UnitListSharedVariable Units { get; init; }

    public required UnitSharedVariable Target { get; init; }

    protected override void OnEnter()
    {
        if (Actor.Team == UnitType.Player)
        {
            Target.Value = Require(Units)
                .Where(unit => unit != Target.Value)
                .MinBy(unit => Vector3.Distance(Position.Value, unit.Body.Position));
        }
    }
}
