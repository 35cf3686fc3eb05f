namespace Skyline.Engine.Graphs;

/// <summary>A node of a <see cref="NodeGraph"/>. Its ports come into being when they are first asked for.</summary>
public abstract class GraphNode
{
    private List<NodePort> _ports = [];

    public string Name { get => field ?? GetType().Name; set; }

    /// <summary>Unique within a graph, and the same in the graph's copies.</summary>
    public string Key { get; } = Guid.NewGuid().ToString("N");

    public NodeGraph? Graph { get; internal set; }

    public NodeFolder? Folder { get; internal set; }

    public IReadOnlyList<NodePort> Ports => _ports;

    public NodePort Input(string name = "input") => GetOrAdd(name, isInput: true);

    public NodePort Output(string name) => GetOrAdd(name, isInput: false);

    public NodePort? FindOutput(string name) => Find(name, isInput: false);

    /// <summary>A copy with the same field values, and without ports, graph or folder.</summary>
    internal GraphNode Copy()
    {
        var copy = (GraphNode)MemberwiseClone();
        copy._ports = [];
        copy.Graph = null;
        copy.Folder = null;
        copy.OnCopied();
        return copy;
    }

    /// <summary>Called on a fresh copy, which still shares every reference with its original.</summary>
    protected virtual void OnCopied()
    {
    }

    private NodePort? Find(string name, bool isInput)
    {
        foreach (var port in _ports)
        {
            if (port.IsInput == isInput && port.Name == name)
            {
                return port;
            }
        }

        return null;
    }

    private NodePort GetOrAdd(string name, bool isInput)
    {
        if (Find(name, isInput) is not { } port)
        {
            _ports.Add(port = new NodePort(this, name, isInput));
        }

        return port;
    }
}
