/*
 * Builds a scene tree by running a function on each call and stamping the root with the template's
 * name, placement and a link back to the template.
 */
using System.Numerics;

namespace Skyline.Engine.Scenes;

/// <summary>A template written as a function that builds the tree.</summary>
public sealed class Template<T>(string name, Func<SceneObject> build) : ITemplate<T> where T : Component
{
    public string Name { get; } = name;

    public Type MainType => typeof(T);

    public Vector3 Position { get; init; }

    public Quaternion Rotation { get; init; } = Quaternion.Identity;

    public SceneObject Build()
    {
        var tree = build();
        // Set after the function has run, so these values replace what it gave the root.
        tree.Name = Name;
        tree.Template = this;
        tree.SetPositionAndRotation(Position, Rotation);
        return tree;
    }

    public T GetMainComponent(SceneObject tree) =>
        tree.GetInChildren<T>(includeInactive: true)
            ?? throw new InvalidOperationException($"The template '{Name}' has no {typeof(T).Name}.");
}
