using Skyline.Engine.Rendering;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>What one call draws: all copies of a mesh in one material that a view sees, or a single bent body.</summary>
internal sealed class DrawBatch
{
    private int _nextPlace;

    public Mesh Mesh { get; private set; } = null!;

    public Material Material { get; private set; } = null!;

    /// <summary>The object that this batch shows alone, where it is drawn in a way of its own.</summary>
    public Renderer? Renderer { get; private set; }

    /// <summary>The values of that object, if it has its own.</summary>
    public MaterialValues? Own => Renderer is { HasValues: true } ? Renderer.Values : null;

    /// <summary>How far the nearest copy is from the eye.</summary>
    public float Nearest { get; private set; }

    public float Outline { get; set; }

    /// <summary>Where a bent body's points begin in the frame's buffer; none for rigid things.</summary>
    public int? FirstPoint { get; private set; }

    /// <summary>Where the copies begin in the frame's buffer of instances.</summary>
    public int First { get; private set; }

    public int Count { get; private set; }

    public long Triangles => (long)Count * Mesh.Indices.Length / 3;

    public void Begin(Mesh mesh, Material material, Renderer? renderer)
    {
        (Mesh, Material, Renderer) = (mesh, material, renderer);
        (Nearest, Outline, FirstPoint, First, Count) = (float.PositiveInfinity, 0f, null, 0, 0);
    }

    /// <summary>Counts one more copy.</summary>
    public void Expect(float distance)
    {
        Count++;
        Nearest = MathF.Min(Nearest, distance);
    }

    /// <summary>Makes this batch the one bent body.</summary>
    public void Show(SkinnedMesh body, float distance)
    {
        (FirstPoint, First, Count) = (body.FirstPoint, GpuInstance.PlainPlace, 1);
        Nearest = distance;
    }

    /// <summary>Lets the copies begin at a place of the frame's buffer; gives the place behind them.</summary>
    public int Reserve(int first)
    {
        if (FirstPoint is not null)
        {
            return first;
        }

        First = _nextPlace = first;
        return first + Count;
    }

    public int TakePlace() => _nextPlace++;
}
