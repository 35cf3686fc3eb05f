namespace Skyline.Skills.Graph.Nodes.Control;

/// <summary>Goes on with the first of the nodes at its exit that can launch.</summary>
public sealed class SelectorTaskNode : TwoSideSkillNode
{
    private ISkillTaskNode? _nextNode;

    public override ISkillTaskNode? Next => _nextNode;

    protected override void OnEnter() =>
        _nextNode = FindOutput(NextPortName)?.Connections.Select(port => port.Node).OfType<ISkillTaskNode>()
            .FirstOrDefault(node => node.CanLaunch);
}
