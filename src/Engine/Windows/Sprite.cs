using System.Numerics;

namespace Skyline.Engine.Windows;

/// <summary>What a picture element shows: a part of an image, or a drawing that is sharp in every size.</summary>
public abstract class Sprite(string name, Vector2 size)
{
    public string Name { get; } = name;

    /// <summary>The natural size in canvas units.</summary>
    public Vector2 Size { get; } = size;

    /// <summary>The edges that keep their width when the sprite is drawn in slices.</summary>
    public Margins Slices { get; init; }

    public override string ToString() => Name;
}
