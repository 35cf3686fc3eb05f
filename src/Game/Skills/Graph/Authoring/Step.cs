using Skyline.Engine.Graphs;
using Skyline.Skills.Graph.Nodes;

namespace Skyline.Skills.Graph.Authoring;

/// <summary>A piece of a graph while it is authored: where it is entered, and the exits that lead to whatever follows it.</summary>
public sealed record Step(NodePort Entry, params IReadOnlyList<NodePort> Exits)
{
    public static implicit operator Step(OutputSkillTaskNode node) => new(node.Input(), node.Output(BaseSkillTaskNode.NextPortName));

    internal void LeadTo(NodePort entry)
    {
        foreach (var exit in Exits)
        {
            exit.ConnectTo(entry);
        }
    }
}
