namespace Skyline.Engine.Graphs;

/// <summary>A node that groups others, and exposes some of their ports as its own.</summary>
public class NodeFolder : GraphNode
{
    private List<GraphNode> _nodes = [];

    public IReadOnlyList<GraphNode> Nodes => _nodes;

    /// <summary>The name that a folder gives to a port of a node inside it.</summary>
    public static string ExposedName(GraphNode node, string portName) => $"{portName}_{node.Key}";

    public void Place(GraphNode node)
    {
        if (node.Folder is null)
        {
            node.Folder = this;
            _nodes.Add(node);
        }
    }

    /// <summary>The folder's own port for a port of an inner node; connections from outside attach to it.</summary>
    public NodePort Expose(NodePort inner)
    {
        Place(inner.Node);
        var name = ExposedName(inner.Node, inner.Name);
        return inner.IsInput ? Input(name) : Output(name);
    }

    protected override void OnCopied() => _nodes = [];
}
