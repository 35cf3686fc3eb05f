/*
 * Builds a closed volume from two elliptical rings and their centres, and tests points against it.
 * GetSearchVolumeMesh gives each point an outward normal, and IsPointInVolume relies on those
 * normals to treat each point as a plane. The volume lies along z from the origin, so callers must
 * bring a point into that space first.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Skills.Framework.Search;

/// <summary>The volume of a <see cref="MeshScanVolumeConfig"/> as points with normals, facing z.</summary>
public static class MeshScanVolumeExtensions
{
    public static (Vector3 Point, Vector3 Normal)[] GetSearchVolumeMesh(this MeshScanVolumeConfig config)
    {
        var (near, far, count) = (config.AvailableDistance.X, config.AvailableDistance.Y, config.EllipseSegments);
        // Two centres come first, then the near ring, then the far ring: 8 segments make 18
        // entries.
        var mesh = new (Vector3, Vector3)[2 * count + 2];
        mesh[0] = (Vector3.UnitZ * near, -Vector3.UnitZ);
        mesh[1] = (Vector3.UnitZ * far, Vector3.UnitZ);
        for (var i = 0; i < count; i++)
        {
            // For the last corner, i + 1 equals count, a full turn, which leads back to the first
            // corner.
            var (close, nextClose) = (OnRing(config.CloseEllipse, near, i), OnRing(config.CloseEllipse, near, i + 1));
            var (distant, nextDistant) = (OnRing(config.FarEllipse, far, i), OnRing(config.FarEllipse, far, i + 1));
            mesh[2 + i] = (close, TurnOutward(-Vector3.Cross(nextClose - close, distant - close), close, config.CloseEllipse));
            mesh[2 + count + i] =
                (distant, TurnOutward(Vector3.Cross(nextDistant - distant, nextClose - distant), distant, config.FarEllipse));
        }

        return mesh;

        Vector3 OnRing(Vector2 radii, float distance, int corner)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * corner / count);
            return new Vector3(radii.X * sine, radii.Y * cosine, distance);
        }
    }

    /// <summary>Inside is what lies behind the tangent plane of every point.</summary>
    public static bool IsPointInVolume(this (Vector3 Point, Vector3 Normal)[] mesh, Vector3 point)
    {
        foreach (var corner in mesh)
        {
            // A point exactly on a plane counts as outside.
            if (Vector3.Dot(corner.Point - point, corner.Normal) <= 0f)
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>
    /// Expects a single side; None or combined flags fall through to forward.
    /// </summary>
    public static Vector3 DetDirection(SceneObject body, SearchDirection direction) => direction switch
    {
        SearchDirection.Backward => -body.Forward,
        SearchDirection.Left => -body.Right,
        SearchDirection.Right => body.Right,
        _ => body.Forward,
    };

    /// <summary>Keeps the slope of a side's normal and points it straight out of the ellipse.</summary>
    private static Vector3 TurnOutward(Vector3 normal, Vector3 point, Vector2 radii)
    {
        // This is the ellipse's gradient (x / a², y / b²) scaled by a²b², which avoids dividing by
        // a radius.
        var outward = new Vector3(point.X * radii.Y * radii.Y, point.Y * radii.X * radii.X, 0f).Normalized();
        return (outward * new Vector2(normal.X, normal.Y).Length() + Vector3.UnitZ * normal.Z).Normalized();
    }
}
