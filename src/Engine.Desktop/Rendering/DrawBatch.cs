using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>One draw call: all visible instances of a mesh with one material, or a single skinned mesh.</summary>
internal sealed class DrawBatch
{
    private int _nextIndex;

    public Mesh Mesh { get; private set; } = null!;

    public Material Material { get; private set; } = null!;

    /// <summary>Set when the batch holds one renderer that can't be instanced.</summary>
    public Renderer? Renderer { get; private set; }

    /// <summary>That renderer's material overrides, if any.</summary>
    public MaterialValues? Overrides => Renderer is { HasValues: true } ? Renderer.Values : null;

    /// <summary>Distance from the camera to the nearest instance.</summary>
    public float Nearest { get; private set; }

    /// <summary>Around its moving objects; null without any.</summary>
    public Bounds? Bounds { get; private set; }

    public float Outline { get; set; }

    public Cover Cover { get; set; }

    /// <summary>Offset of the skinned vertices in the frame's buffer; unused for rigid meshes.</summary>
    public int? FirstVertex { get; private set; }

    /// <summary>Offset into the frame's instance buffer.</summary>
    public int First { get; private set; }

    public int Count { get; private set; }

    public long Triangles => (long)Count * Mesh.Indices.Length / 3;

    public void Begin(Mesh mesh, Material material, Renderer? renderer)
    {
        Mesh = mesh;
        Material = material;
        Renderer = renderer;
        Nearest = float.PositiveInfinity;
        Bounds = null;
        Outline = 0f;
        Cover = Cover.None;
        FirstVertex = null;
        First = 0;
        Count = 0;
    }

    /// <summary>Widens <see cref="Bounds"/> by one more moving object.</summary>
    public void Include(in Bounds moving) => Bounds = Bounds?.Union(moving) ?? moving;

    /// <summary>Counts one more instance.</summary>
    public void AddInstance(float distance)
    {
        Count++;
        Nearest = MathF.Min(Nearest, distance);
    }

    /// <summary>Turns this into the batch of one skinned mesh.</summary>
    public void SetSkinned(SkinnedMesh body, float distance)
    {
        FirstVertex = body.FirstPoint;
        First = GpuInstance.IdentityIndex;
        Count = 1;
        Nearest = distance;
    }

    /// <summary>Assigns a range of the instance buffer and returns the offset after it.</summary>
    public int Reserve(int first)
    {
        if (FirstVertex is not null)
        {
            return first;
        }

        First = _nextIndex = first;
        return first + Count;
    }

    public int NextIndex() => _nextIndex++;
}
