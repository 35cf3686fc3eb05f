using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Meshing;

/// <summary>
/// A piece of a body with a closed surface of its own, such as a head, a jacket or a shoe.
/// Pieces overlap where they meet, so that real hems, cuffs and collars show.
/// </summary>
public sealed record BodyPiece(string Name, IReadOnlyList<SdfVolume> Volumes)
{
    /// <summary>The colour of each point of the surface.</summary>
    public required Func<PaintPoint, Color> Paint { get; init; }

    /// <summary>Inward displacement of the surface in metres, for folds and seams.</summary>
    public Func<Vector3, float>? Displacement { get; init; }

    /// <summary>Grid resolution of the mesher, in metres.</summary>
    public float VoxelSize { get; init; } = 0.01f;

    /// <summary>Radius in metres over which normals are smoothed, for clean toon shading borders.</summary>
    public float NormalSmoothing { get; init; } = 0.012f;

    /// <summary>A simpler shape that supplies the normals, so that a face isn't shaded by its own nose.</summary>
    public IReadOnlyList<SdfVolume>? NormalProxy { get; init; }

    /// <summary>Triangle budget at LOD 0; the other LODs scale it.</summary>
    public int Triangles { get; init; } = 300;

    /// <summary>Relative weight of an area during mesh simplification; 1 if null.</summary>
    public Func<Vector3, float>? Importance { get; init; }

    /// <summary>Texture resolution relative to the other pieces.</summary>
    public float TexelDensity { get; init; } = 1f;

    /// <summary>Defined on the right side (+x) and mirrored to the left.</summary>
    public bool IsMirrored { get; init; }

    /// <summary>Number of LODs that include it; small pieces drop out at a distance.</summary>
    public int LodCount { get; init; } = 3;
}
