using System.Numerics;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Drawing;

/// <summary>How a surface looks: its kind and its values by name. Shared by all that wear it.</summary>
public sealed class Material(string name, Surface surface = Surface.Comic)
{
    public string Name { get; } = name;

    public Surface Surface { get; } = surface;

    public MaterialValues Values { get; } = new();

    /// <summary>Sees through where its colours do; drawn after all that is solid, from far to near.</summary>
    public bool IsTransparent { get; init; }

    /// <summary>Sets a value and gives the material back, so that content can be written in one expression.</summary>
    public Material With(string value, float number)
    {
        Values.Set(value, number);
        return this;
    }

    /// <inheritdoc cref="With(string, float)"/>
    public Material With(string value, Color color)
    {
        Values.Set(value, color);
        return this;
    }

    /// <inheritdoc cref="With(string, float)"/>
    public Material With(string value, Vector4 vector)
    {
        Values.Set(value, vector);
        return this;
    }

    /// <inheritdoc cref="With(string, float)"/>
    public Material With(string value, Picture picture)
    {
        Values.Set(value, picture);
        return this;
    }

    /// <summary>A material of its own that starts with the same values.</summary>
    public Material Copy(string? name = null)
    {
        var copy = new Material(name ?? Name, Surface) { IsTransparent = IsTransparent };
        Values.CopyTo(copy.Values);
        return copy;
    }

    public override string ToString() => Name;
}
