using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units;

namespace Skyline.Skills.Graph.Nodes;

/// <summary>An action on, or by, one unit.</summary>
public abstract class UnitTaskNode : TwoSideSkillNode
{
    /// <summary>By default the unit that uses the skill.</summary>
    public UnitSharedVariable Unit { get; init; } = new() { Name = SkillVariableNames.Unit, IsShared = true };

    protected AbstractUnit Actor => Require(Unit);
}
