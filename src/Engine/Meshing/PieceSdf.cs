/*
 * Folds a piece's volumes, in their listed order, into one smooth distance and adds the optional
 * relief. The constructor derives the bounds from the same operations. A caller that samples a
 * small region first asks Near for the volumes that matter there, then passes that subset to
 * Distance, which keeps the cost per sample low.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Meshing;

/// <summary>The signed distance field of a whole <see cref="BodyPiece"/>.</summary>
internal sealed class PieceSdf
{
    private readonly SdfVolume[] _volumes;
    private readonly Func<Vector3, float>? _relief;

    public PieceSdf(BodyPiece piece)
    {
        _volumes = [.. piece.Volumes];
        _relief = piece.Displacement;
        var bounds = default(Bounds?);
        foreach (var volume in _volumes)
        {
            if (volume.Operation == CsgOperation.Union)
            {
                bounds = bounds?.Union(volume.Bounds) ?? volume.Bounds;
            }
            else if (volume.Operation == CsgOperation.Intersect && bounds is var (min, max))
            {
                // An intersection can only shrink what earlier volumes have built, so one that
                // comes before any union leaves the bounds alone. The margin leaves room around
                // the cut.
                var kept = volume.Bounds.Expanded(0.01f);
                bounds = new Bounds(Vector3.Max(min, kept.Min), Vector3.Min(max, kept.Max));
            }
        }

        Bounds = bounds ?? throw new ArgumentException($"The body piece '{piece.Name}' has no volume that adds to it.");
    }

    public Bounds Bounds { get; }

    public ReadOnlySpan<SdfVolume> Volumes => _volumes;

    public float Distance(Vector3 point) => Distance(point, _volumes);

    /// <summary>The distance using only the given nearby volumes.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public float Distance(Vector3 point, ReadOnlySpan<SdfVolume> volumes)
    {
        // Starts as empty space far from any surface, so the first union simply yields its own
        // volume's distance.
        var distance = 10f;
        foreach (var volume in volumes)
        {
            var other = volume.Distance(point);
            distance = volume.Operation switch
            {
                CsgOperation.Union => SmoothCsg.Union(distance, other, volume.Blend),
                CsgOperation.Subtract => SmoothCsg.Intersect(distance, -other, volume.Blend),
                _ => SmoothCsg.Intersect(distance, other, volume.Blend),
            };
        }

        // Positive relief moves the surface inward, negative relief outward.
        return _relief is null ? distance : distance + _relief(point);
    }

    /// <summary>Collects the volumes that can affect the surface within reach of a point.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public int Near(Vector3 point, float reach, Span<SdfVolume> near)
    {
        var count = 0;
        foreach (var volume in _volumes)
        {
            var distance = volume.Distance(point);
            // An intersection matters unless the whole reach lies deeper inside it than the blend.
            // With a reach of 0.1 and a blend of 0.02, one at -0.11 is kept and one at -0.15 is
            // dropped. The span needs room for all volumes, and their order is preserved because
            // the fold depends on it.
            if (volume.Operation == CsgOperation.Intersect ? distance + reach > -volume.Blend : distance - reach < volume.Blend)
            {
                near[count++] = volume;
            }
        }

        return count;
    }

    /// <summary>The outward normal.</summary>
    public Vector3 Normal(Vector3 point, float step)
    {
        // Tetrahedral sampling gives the gradient from four samples.
        var a = new Vector3(1f, -1f, -1f);
        var b = new Vector3(-1f, -1f, 1f);
        var c = new Vector3(-1f, 1f, -1f);
        // The four directions sum to zero, so the constant part of the distance cancels and only
        // the gradient remains, scaled by a factor that normalizing removes.
        var slope = a * Distance(point + a * step) + b * Distance(point + b * step)
            + c * Distance(point + c * step) + Vector3.One * Distance(point + new Vector3(step));
        return slope.Normalized();
    }
}
