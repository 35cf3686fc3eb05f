using Skyline.Engine.Core;
using Skyline.Skills.Graph.Nodes;

namespace Skyline.Skills.Graph;

/// <summary>Fails a walk that visits node after node without ever waiting for a frame.</summary>
internal struct LoopGuard
{
    private const int MaxVisitsPerFrame = 1000;

    private long _frame;
    private int _visits;

    public void Visit(SkillContext graph, ISkillTaskNode node)
    {
        var frame = Runtime.Current.Clock.Frame;
        (_visits, _frame) = (frame == _frame ? _visits + 1 : 1, frame);
        if (_visits > MaxVisitsPerFrame)
        {
            throw new InvalidOperationException($"The graph '{graph.Name}' loops through '{node.Name}' without a wait; it was cut off.");
        }
    }
}
