/*
 * Has UnitUtils pick and face an enemy, and stores the result, which may be null, in OutputTarget.
 */
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units;

namespace Skyline.Skills.Graph.Nodes.UnitMotion;

/// <summary>Turns a hero to the closest enemy in range.</summary>
public sealed class TurnToClosestUnitTaskNode : UnitTaskNode
{
    public required Vector2SharedVariable Range { get; init; }

    public BoolSharedVariable IsRangeSkill { get; init; } = new();

    public required UnitSharedVariable OutputTarget { get; init; }

    protected override void OnEnter()
    {
        // For units of other teams OutputTarget keeps the value it had before.
        if (Actor.Team == UnitType.Player)
        {
            OutputTarget.Value = (AbstractUnit?)UnitUtils.TryTurnToClosestEnemy(Actor, Range.Value, IsRangeSkill.Value);
        }
    }
}
