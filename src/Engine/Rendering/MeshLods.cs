namespace Skyline.Engine.Rendering;

/// <summary>The levels of detail of a mesh, finest first, each used up to a camera distance.</summary>
public sealed class MeshLods
{
    private readonly float[] _maxDistances;
    private readonly Lazy<Mesh[]> _meshes;

    /// <summary>A single LOD with a draw distance.</summary>
    public MeshLods(Mesh mesh, float until = float.PositiveInfinity) : this((mesh, until))
    {
    }

    /// <summary>Meshes in order of distance; beyond the last one nothing is drawn.</summary>
    public MeshLods(params (Mesh Mesh, float Until)[] levels)
        : this(() => [.. levels.Select(l => l.Mesh)], [.. levels.Select(l => l.Until)])
    {
    }

    /// <summary>LODs that are generated on first use, one per distance.</summary>
    public MeshLods(Func<Mesh[]> make, params float[] untils)
    {
        if (untils.Length == 0)
        {
            throw new ArgumentException("Mesh levels need at least one mesh.");
        }

        _maxDistances = untils;
        _meshes = new Lazy<Mesh[]>(make);
    }

    /// <summary>The same levels with changed meshes, which are made on first use.</summary>
    public MeshLods Change(Func<Mesh, Mesh> change) => new(() => Array.ConvertAll(_meshes.Value, mesh => change(mesh)), _maxDistances);

    /// <summary>
    /// For what stands out from a wall at its z = 0: it grows out of that wall as it comes into view, however large, and is first so much
    /// brighter, as the wall's texture shows it.
    /// </summary>
    public float? FlatTone { get; init; }

    public int Count => _maxDistances.Length;

    /// <summary>Whether the meshes have been generated; accessing one generates them all.</summary>
    public bool IsGenerated => _meshes.IsValueCreated;

    public Mesh Finest => _meshes.Value[0];

    /// <summary>The distance beyond which nothing is drawn.</summary>
    public float DrawDistance => _maxDistances[^1];

    public Mesh this[int level] => _meshes.Value[level];

    public static implicit operator MeshLods(Mesh mesh) => new(mesh);

    /// <summary>The LOD index for a distance; -1 beyond the draw distance.</summary>
    public int LevelAt(float distance)
    {
        for (var i = 0; i < _maxDistances.Length; i++)
        {
            if (distance <= _maxDistances[i])
            {
                return i;
            }
        }

        return -1;
    }
}
