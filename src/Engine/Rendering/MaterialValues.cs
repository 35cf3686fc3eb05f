using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Rendering;

/// <summary>Named shader values: numbers, colours and textures. Names that the shader doesn't use are ignored.</summary>
public sealed class MaterialValues
{
    /// <summary>The name of the texture that the shaders sample.</summary>
    public const string MainTexture = nameof(MainTexture);

    private readonly List<(string Name, Vector4 Value)> _values = [];
    private readonly List<(string Name, Texture Value)> _textures = [];

    public ReadOnlySpan<(string Name, Vector4 Value)> Values => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_values);

    public ReadOnlySpan<(string Name, Texture Value)> Textures => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_textures);

    /// <summary>Incremented on every change.</summary>
    public int Version { get; private set; }

    public bool IsEmpty => _values.Count == 0 && _textures.Count == 0;

    public void Set(string name, float value) => Set(name, new Vector4(value, 0f, 0f, 0f));

    public void Set(string name, Color value) => Set(name, new Vector4(value.R, value.G, value.B, value.A));

    public void Set(string name, Vector4 value) => Put(_values, name, value);

    public void Set(string name, Texture value) => Put(_textures, name, value);

    public float GetFloat(string name, float otherwise = 0f) => TryGet(name, out var value) ? value.X : otherwise;

    public Color GetColor(string name, Color otherwise = default) =>
        TryGet(name, out var value) ? new Color(value.X, value.Y, value.Z, value.W) : otherwise;

    public Texture? GetTexture(string name)
    {
        foreach (var entry in _textures)
        {
            if (entry.Name == name)
            {
                return entry.Value;
            }
        }

        return null;
    }

    public bool TryGet(string name, out Vector4 value)
    {
        foreach (var entry in _values)
        {
            if (entry.Name == name)
            {
                value = entry.Value;
                return true;
            }
        }

        value = default;
        return false;
    }

    public void Remove(string name)
    {
        Version++;
        _values.RemoveAll(v => v.Name == name);
        _textures.RemoveAll(p => p.Name == name);
    }

    public void Clear()
    {
        Version++;
        _values.Clear();
        _textures.Clear();
    }

    public void CopyTo(MaterialValues other)
    {
        foreach (var (name, value) in _values)
        {
            other.Set(name, value);
        }

        foreach (var (name, texture) in _textures)
        {
            other.Set(name, texture);
        }
    }

    private void Put<T>(List<(string Name, T Value)> list, string name, T value)
    {
        Version++;
        for (var i = 0; i < list.Count; i++)
        {
            if (list[i].Name == name)
            {
                list[i] = (name, value);
                return;
            }
        }

        list.Add((name, value));
    }
}
