using System.Numerics;

namespace Skyline.Engine.Scenes;

/// <summary>An object tree that can be made any number of times; found by its name and the class of its main component.</summary>
public interface ITemplate
{
    string Name { get; }

    /// <summary>The exact class of the main component.</summary>
    Type MainType { get; }

    /// <summary>Where an instance stands when its maker says nothing else.</summary>
    Vector3 Position { get; }

    Quaternion Rotation { get; }

    /// <summary>Builds a fresh tree that shares nothing but meshes, clips, materials and configuration.</summary>
    SceneObject Build();
}

/// <summary>A template whose main component can be used as <typeparamref name="T"/>.</summary>
public interface ITemplate<out T> : ITemplate where T : class
{
    /// <summary>The main component of a tree that this template built.</summary>
    T MainOf(SceneObject tree);
}
