namespace Skyline.Engine.Graphs;

/// <summary>A named end of the connections between nodes. Ports carry no data.</summary>
public sealed class NodePort
{
    private readonly List<NodePort> _connections = [];

    internal NodePort(GraphNode node, string name, bool isInput)
    {
        Node = node;
        Name = name;
        IsInput = isInput;
    }

    public GraphNode Node { get; }

    public string Name { get; }

    public bool IsInput { get; }

    /// <summary>The input ports that this output port leads to, in the order in which they were connected.</summary>
    public IReadOnlyList<NodePort> Connections => _connections;

    public NodePort? Connection => _connections.Count > 0 ? _connections[0] : null;

    public void ConnectTo(NodePort input)
    {
        if (IsInput || !input.IsInput)
        {
            throw new ArgumentException($"A connection leads from an output to an input, not from {this} to {input}.");
        }

        _connections.Add(input);
    }

    public override string ToString() => $"{Node.Name}.{Name}";
}
