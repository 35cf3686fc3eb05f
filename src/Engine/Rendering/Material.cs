using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Rendering;

/// <summary>A shader and its named values, shared between renderers.</summary>
public sealed class Material(string name, ShaderKind surface = ShaderKind.Comic)
{
    public string Name { get; } = name;

    public ShaderKind Shader { get; } = surface;

    public MaterialValues Values { get; } = new();

    /// <summary>Alpha-blended, and drawn back to front after the opaque geometry.</summary>
    public bool IsTransparent { get; init; }

    /// <summary>Sets a value and returns the material, for chaining.</summary>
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

    /// <summary>Sets the main texture and returns the material, for chaining.</summary>
    public Material WithTexture(Texture texture)
    {
        Values.Set(MaterialValues.MainTexture, texture);
        return this;
    }

    /// <summary>An independent copy with the same values.</summary>
    public Material Copy(string? name = null)
    {
        var copy = new Material(name ?? Name, Shader) { IsTransparent = IsTransparent };
        Values.CopyTo(copy.Values);
        return copy;
    }

    public override string ToString() => Name;
}
