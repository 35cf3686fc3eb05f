namespace Skyline.Engine.Scenes;

/// <summary>A set of root objects that go together.</summary>
public sealed class Scene(string name)
{
    public string Name { get; } = name;

    public SceneObjectList Roots { get; } = new();
}
