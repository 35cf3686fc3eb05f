using Skyline.Units;

namespace Skyline.Skills.Graph.Nodes.UnitMotion;

/// <summary>Turns the body to where its model looks.</summary>
public sealed class RestoreBaseDirectionTaskNode : UnitTaskNode
{
    protected override void OnEnter() => UnitUtils.ResetSkinLookDirection(Unit.Value);
}
