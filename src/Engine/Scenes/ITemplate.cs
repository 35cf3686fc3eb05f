using System.Numerics;

namespace Skyline.Engine.Scenes;

/// <summary>A prefab: an object tree that can be instantiated repeatedly, identified by its name and main component type.</summary>
public interface ITemplate
{
    string Name { get; }

    /// <summary>The exact class of the main component.</summary>
    Type MainType { get; }

    /// <summary>Default position of an instance.</summary>
    Vector3 Position { get; }

    Quaternion Rotation { get; }

    /// <summary>Builds a fresh tree that shares nothing but meshes, clips, materials and configuration.</summary>
    SceneObject Build();
}

/// <summary>A template whose main component can be used as <typeparamref name="T"/>.</summary>
public interface ITemplate<out T> : ITemplate where T : class
{
    /// <summary>The main component of a tree that this template built.</summary>
    T GetMainComponent(SceneObject tree);
}
