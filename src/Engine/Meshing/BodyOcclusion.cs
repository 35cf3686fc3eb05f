/*
 * Builds a distance field for each body piece and uses them to tell whether a point is buried in
 * another piece and how crowded the space in front of it is. Both questions go through Distance,
 * which folds paired pieces onto the +x side. The fields are created once and handed out by piece
 * index.
 */
using System.Numerics;

namespace Skyline.Engine.Meshing;

/// <summary>Visibility and ambient occlusion between the pieces of a body.</summary>
internal sealed class BodyOcclusion
{
    private const float Hidden = -0.012f;

    private readonly (PieceSdf Field, bool IsPaired)[] _pieces;

    public BodyOcclusion(IReadOnlyList<BodyPiece> pieces) =>
        _pieces = [.. pieces.Select(p => (new PieceSdf(p), p.IsMirrored))];

    public PieceSdf this[int piece] => _pieces[piece].Field;

    /// <summary>Whether a point of one piece lies deep inside another one.</summary>
    public bool Hides(Vector3 point, int piece)
    {
        for (var i = 0; i < _pieces.Length; i++)
        {
            if (i != piece && Distance(i, point, 0f) < Hidden)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Ambient occlusion at a point, 0..1.</summary>
    public float AmbientOcclusion(Vector3 point, Vector3 normal) =>
        Math.Clamp(Closeness(point, normal, 0.012f) * 0.5f + Closeness(point, normal, 0.045f) * 0.7f, 0f, 1f);

    /// <summary>
    /// Steps out along the normal by reach and compares the nearest surface with that step: free
    /// space gives 0, touching or inside gives 1, and 0.009 left of 0.045 gives 0.8.
    /// </summary>
    private float Closeness(Vector3 point, Vector3 normal, float reach)
    {
        var nearest = reach;
        for (var i = 0; i < _pieces.Length; i++)
        {
            nearest = MathF.Min(nearest, Distance(i, point + normal * reach, reach));
        }

        return 1f - MathF.Max(nearest, 0f) / reach;
    }

    private float Distance(int piece, Vector3 point, float reach)
    {
        var (field, isPaired) = _pieces[piece];
        if (isPaired)
        {
            point.X = MathF.Abs(point.X);
        }

        var (min, max) = field.Bounds;
        var beyond = Vector3.Max(min - point, point - max);
        // Beyond the box by more than reach, the result is reach itself, which both callers read
        // as no contact.
        return MathF.Max(beyond.X, MathF.Max(beyond.Y, beyond.Z)) > reach ? reach : field.Distance(point);
    }
}
