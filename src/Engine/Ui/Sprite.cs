using System.Numerics;

namespace Skyline.Engine.Ui;

/// <summary>What an image element shows: a texture region or a vector image.</summary>
public abstract class Sprite(string name, Vector2 size)
{
    public string Name { get; } = name;

    /// <summary>The natural size in canvas units.</summary>
    public Vector2 Size { get; } = size;

    /// <summary>Nine-slice borders.</summary>
    public Margins Slices { get; init; }

    public override string ToString() => Name;
}
