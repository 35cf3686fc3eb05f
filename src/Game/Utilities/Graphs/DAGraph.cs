namespace Skyline.Utilities.Graphs;

/// <summary>A directed acyclic graph, such as a skill tree.</summary>
public sealed class DAGraph<TNode> : DirectedGraph<TNode> where TNode : class, DirectedGraph<TNode>.INode
{
    /// <summary>Whether adding a node with these edges would create a cycle.</summary>
    public bool CausesCycle(TNode node, IEnumerable<TNode> outNodes)
    {
        AssertUtils.NotNull(node, nameof(node));
        AssertUtils.NotNull(outNodes, nameof(outNodes));

        var sources = GetIncomingNodes(node);
        return outNodes.Any(target => target.Equals(node) || sources.Any(source => PathExists(target, source)));
    }

    /// <summary>The nodes that no edge leads to.</summary>
    public List<TNode> GetRootNodes() => NodesWithoutIncoming();

    protected override void Check(TNode node, IReadOnlyCollection<TNode> outNodes) => AssertUtils.IsValidArg(
        !CausesCycle(node, outNodes), nameof(node), "Adding this node with outgoing neighbors causes a cycle");
}
