namespace Skyline.Skills.Graph.Nodes.Control;

/// <summary>Goes on with the first of the nodes at its exit that can launch.</summary>
public sealed class SelectorTaskNode : TwoSideSkillNode
{
    private ISkillTaskNode? _nextNode;

    public override ISkillTaskNode? Next => _nextNode;

    protected override void OnEnter()
    {
        var choices = FindOutput(NextPortName)?.Connections ?? [];
        _nextNode = null;
        for (var i = 0; i < choices.Count && _nextNode is null; i++)
        {
            _nextNode = choices[i].Node is ISkillTaskNode { CanLaunch: true } node ? node : null;
        }
    }
}
