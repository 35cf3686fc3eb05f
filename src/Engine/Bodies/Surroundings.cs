using System.Numerics;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Bodies;

/// <summary>All parts of a body together: what hides a point and what takes light from it.</summary>
internal sealed class Surroundings
{
    private const float Hidden = -0.012f;

    private readonly (PartField Field, bool IsPaired)[] _parts;

    public Surroundings(IReadOnlyList<BodyPiece> parts) =>
        _parts = [.. parts.Select(p => (new PartField(p), p.IsPaired))];

    public PartField this[int part] => _parts[part].Field;

    /// <summary>Whether a point of one part lies deep inside another one.</summary>
    public bool Hides(Vector3 point, int part)
    {
        for (var i = 0; i < _parts.Length; i++)
        {
            if (i != part && Distance(i, point, 0f) < Hidden)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>How much the surroundings darken a point, 0..1.</summary>
    public float Shade(Vector3 point, Vector3 normal) =>
        Math.Clamp(Closeness(point, normal, 0.012f) * 0.5f + Closeness(point, normal, 0.045f) * 0.7f, 0f, 1f);

    private float Closeness(Vector3 point, Vector3 normal, float reach)
    {
        var nearest = reach;
        for (var i = 0; i < _parts.Length; i++)
        {
            nearest = MathF.Min(nearest, Distance(i, point + normal * reach, reach));
        }

        return 1f - MathF.Max(nearest, 0f) / reach;
    }

    private float Distance(int part, Vector3 point, float reach)
    {
        var (field, isPaired) = _parts[part];
        if (isPaired)
        {
            point.X = MathF.Abs(point.X);
        }

        var (min, max) = field.Bounds;
        var beyond = Vector3.Max(min - point, point - max);
        return MathF.Max(beyond.X, MathF.Max(beyond.Y, beyond.Z)) > reach ? reach : field.Distance(point);
    }
}
