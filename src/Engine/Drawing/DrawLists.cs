namespace Skyline.Engine.Drawing;

/// <summary>All that is to be seen at the moment. The window side draws it; without a window nobody looks.</summary>
public sealed class DrawLists
{
    private readonly List<MeshRenderer> _meshes = [];
    private readonly List<SkinnedRenderer> _bodies = [];
    private readonly List<InstanceSet> _instanceSets = [];

    public Daylight Daylight { get; set; } = new();

    public IReadOnlyList<MeshRenderer> Meshes => _meshes;

    public IReadOnlyList<SkinnedRenderer> Bodies => _bodies;

    public IReadOnlyList<InstanceSet> InstanceSets => _instanceSets;

    internal void Add(Renderer renderer)
    {
        switch (renderer)
        {
            case MeshRenderer mesh:
                _meshes.Add(mesh);
                break;
            case SkinnedRenderer body:
                _bodies.Add(body);
                break;
        }
    }

    internal void Remove(Renderer renderer)
    {
        switch (renderer)
        {
            case MeshRenderer mesh:
                _meshes.Remove(mesh);
                break;
            case SkinnedRenderer body:
                _bodies.Remove(body);
                break;
        }
    }

    internal void Add(InstanceSet set) => _instanceSets.Add(set);

    internal void Remove(InstanceSet set) => _instanceSets.Remove(set);
}
