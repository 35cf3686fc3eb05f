namespace Skyline.Engine.Scenes;

/// <summary>A set of root objects that go together.</summary>
public sealed class Scene(string name)
{
    private readonly List<SceneObject> _roots = [];

    public string Name { get; } = name;

    public IReadOnlyList<SceneObject> Roots => _roots;

    internal void Add(SceneObject root) => _roots.Add(root);

    internal void Remove(SceneObject root) => _roots.Remove(root);

    internal int IndexOf(SceneObject root) => _roots.IndexOf(root);
}
