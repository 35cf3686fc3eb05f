namespace Skyline.Utilities.Graphs;

/// <summary>Nodes and the edges between them. An edge may lead to a node that was never added itself.</summary>
public abstract class DirectedGraph<TNode> where TNode : class, DirectedGraph<TNode>.INode
{
    /// <summary>A node that defines its own equality.</summary>
    public interface INode
    {
        /// <summary>The same for equal nodes. Only a large graph needs it.</summary>
        int NodeHash => 0;

        bool Equals(TNode x);
    }

    private sealed class NodeComparer : IEqualityComparer<TNode>
    {
        public bool Equals(TNode? x, TNode? y) => x is null || y is null ? x == y : x.Equals(y);

        public int GetHashCode(TNode obj) => obj.NodeHash;
    }

    private static readonly NodeComparer Comparer = new();

    private readonly OrderedDictionary<TNode, HashSet<TNode>> _outgoingNeighbors = new(Comparer);
    private readonly OrderedDictionary<TNode, HashSet<TNode>> _incomingNeighbors = new(Comparer);

    public int NodesCount => _outgoingNeighbors.Count;

    /// <summary>Adds a node with an edge to each of the given ones.</summary>
    public void AddNode(TNode node, IEnumerable<TNode> outNodes)
    {
        AssertUtils.NotNull(node, nameof(node));
        AssertUtils.NotNull(outNodes, nameof(outNodes));
        AssertUtils.IsValidArg(!ContainsNode(node), nameof(node), "The provided node is already exists");

        var targets = new HashSet<TNode>(outNodes, Comparer);
        Check(node, targets);
        _outgoingNeighbors.Add(node, targets);
        IncomingOf(node);
        foreach (var target in targets)
        {
            IncomingOf(target).Add(node);
        }
    }

    /// <summary>Removes a node with all edges from and to it.</summary>
    public void RemoveNode(TNode node)
    {
        AssertUtils.NotNull(node, nameof(node));
        AssertUtils.IsValidArg(ContainsNode(node), nameof(node), "Node does not exist");

        foreach (var target in _outgoingNeighbors[node])
        {
            _incomingNeighbors[target].Remove(node);
        }

        foreach (var source in _incomingNeighbors[node])
        {
            _outgoingNeighbors[source].Remove(node);
        }

        _outgoingNeighbors.Remove(node);
        _incomingNeighbors.Remove(node);
    }

    public bool ContainsNode(TNode node)
    {
        AssertUtils.NotNull(node, nameof(node));
        return _outgoingNeighbors.ContainsKey(node);
    }

    /// <summary>Whether edges lead from one node to another; every node reaches itself.</summary>
    public bool PathExists(TNode startNode, TNode endNode)
    {
        AssertUtils.NotNull(startNode, nameof(startNode));
        AssertUtils.NotNull(endNode, nameof(endNode));

        var visited = new HashSet<TNode>(Comparer) { startNode };
        var queue = new Queue<TNode>(visited);
        while (queue.TryDequeue(out var node))
        {
            if (node.Equals(endNode))
            {
                return true;
            }

            foreach (var target in GetOutgoingNodes(node))
            {
                if (visited.Add(target))
                {
                    queue.Enqueue(target);
                }
            }
        }

        return false;
    }

    /// <summary>A live view of the node's successors.</summary>
    public IReadOnlyCollection<TNode> GetOutgoingNodes(TNode node) => NeighborsOf(node, _outgoingNeighbors);

    /// <summary>A live view of the node's predecessors.</summary>
    public IReadOnlyCollection<TNode> GetIncomingNodes(TNode node) => NeighborsOf(node, _incomingNeighbors);

    /// <summary>All nodes that no edge leads to, also those that were never added themselves.</summary>
    protected List<TNode> NodesWithoutIncoming() =>
        [.. from entry in _incomingNeighbors where entry.Value.Count == 0 select entry.Key];

    /// <summary>Validates a node before the graph is modified.</summary>
    protected virtual void Check(TNode node, IReadOnlyCollection<TNode> outNodes)
    {
    }

    private static IReadOnlyCollection<TNode> NeighborsOf(TNode node, OrderedDictionary<TNode, HashSet<TNode>> neighbors)
    {
        AssertUtils.NotNull(node, nameof(node));
        return neighbors.TryGetValue(node, out var found) ? found : [];
    }

    private HashSet<TNode> IncomingOf(TNode node)
    {
        if (!_incomingNeighbors.TryGetValue(node, out var sources))
        {
            _incomingNeighbors.Add(node, sources = new HashSet<TNode>(Comparer));
        }

        return sources;
    }
}
