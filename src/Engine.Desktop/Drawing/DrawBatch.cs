using Skyline.Engine.Drawing;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>All copies of one mesh in one material that a view sees, drawn by one call.</summary>
internal sealed class DrawBatch
{
    private GpuInstance[] _instances = new GpuInstance[8];
    private float[] _distances = new float[8];

    public Mesh Mesh { get; private set; } = null!;

    public Material Material { get; private set; } = null!;

    /// <summary>The values of the one object that this batch shows, if it has its own.</summary>
    public MaterialValues? Own { get; private set; }

    /// <summary>Whether the copies lie beyond the fine shadows.</summary>
    public bool IsFar { get; private set; }

    /// <summary>How far the nearest copy is from the eye.</summary>
    public float Nearest { get; private set; }

    public float Outline { get; set; }

    /// <summary>The object that this batch shows alone, where it is drawn in a way of its own.</summary>
    public Renderer? Renderer { get; set; }

    /// <summary>Where the copies begin in the frame's buffer of instances.</summary>
    public int First { get; private set; }

    public int Count { get; private set; }

    public void Begin(Mesh mesh, Material material, MaterialValues? own, bool isFar)
    {
        (Mesh, Material, Own, IsFar) = (mesh, material, own, isFar);
        (Nearest, Outline, Count, Renderer) = (float.PositiveInfinity, 0f, 0, null);
    }

    public void Add(in GpuInstance instance, float distance)
    {
        if (Count == _instances.Length)
        {
            Array.Resize(ref _instances, Count * 2);
            Array.Resize(ref _distances, Count * 2);
        }

        _distances[Count] = distance;
        _instances[Count++] = instance;
        Nearest = MathF.Min(Nearest, distance);
    }

    public void CopyTo(StreamBuffer<GpuInstance> stream)
    {
        First = stream.Count;
        Array.Sort(_distances, _instances, 0, Count);
        _instances.AsSpan(0, Count).CopyTo(stream.Take(Count));
    }
}
