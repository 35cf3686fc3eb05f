namespace Skyline.Engine.Drawing;

/// <summary>The meshes that show one thing, from the finest to the coarsest, each up to a distance from the camera.</summary>
public sealed class MeshLevels
{
    private readonly (Mesh Mesh, float Until)[] _levels;

    /// <summary>One mesh, seen up to a distance.</summary>
    public MeshLevels(Mesh mesh, float until = float.PositiveInfinity) : this((mesh, until))
    {
    }

    /// <summary>Meshes in order of distance; beyond the last one nothing is drawn.</summary>
    public MeshLevels(params (Mesh Mesh, float Until)[] levels)
    {
        if (levels.Length == 0)
        {
            throw new ArgumentException("Mesh levels need at least one mesh.");
        }

        _levels = levels;
    }

    public int Count => _levels.Length;

    public Mesh Finest => _levels[0].Mesh;

    /// <summary>The distance beyond which nothing is drawn.</summary>
    public float Reach => _levels[^1].Until;

    public Mesh this[int level] => _levels[level].Mesh;

    public static implicit operator MeshLevels(Mesh mesh) => new(mesh);

    /// <summary>The number of the level for a distance; -1 where the thing is too far to be seen.</summary>
    public int At(float distance)
    {
        for (var i = 0; i < _levels.Length; i++)
        {
            if (distance <= _levels[i].Until)
            {
                return i;
            }
        }

        return -1;
    }
}
