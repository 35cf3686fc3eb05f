namespace Skyline.Engine.Graphs;

/// <summary>An ordered list of nodes that are connected through their ports.</summary>
public abstract class NodeGraph
{
    private readonly List<GraphNode> _nodes = [];

    public IReadOnlyList<GraphNode> Nodes => _nodes;

    /// <summary>Adds a node, and every node that it leads to or holds.</summary>
    public void Add(GraphNode node)
    {
        if (node.Graph == this)
        {
            return;
        }

        node.Graph = node.Graph is null ? this : throw new ArgumentException($"'{node.Name}' belongs to another graph.");
        _nodes.Add(node);
        var connected = node.Ports.SelectMany(port => port.Connections).Select(port => port.Node);
        foreach (var other in connected.Concat((node as NodeFolder)?.Nodes ?? []))
        {
            Add(other);
        }
    }

    /// <summary>Fills an empty graph with copies of this one's nodes, connections and folders.</summary>
    protected void CopyNodesTo(NodeGraph target)
    {
        var copies = _nodes.ToDictionary(node => node, node => node.Copy());
        _nodes.ForEach(node => target.Add(copies[node]));
        foreach (var node in _nodes)
        {
            foreach (var port in node.Ports)
            {
                var copy = port.IsInput ? copies[node].Input(port.Name) : copies[node].Output(port.Name);
                foreach (var input in port.Connections)
                {
                    copy.ConnectTo(copies[input.Node].Input(input.Name));
                }
            }

            if (node.Folder is { } folder)
            {
                ((NodeFolder)copies[folder]).Place(copies[node]);
            }
        }
    }
}
