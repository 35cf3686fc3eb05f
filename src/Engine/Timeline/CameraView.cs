using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Timeline;

/// <summary>Where a camera stands, the point that it looks at, and its vertical field of view in degrees.</summary>
public readonly record struct CameraView(Vector3 Position, Vector3 Target, float FieldOfView = 42f)
{
    public static CameraView Lerp(CameraView from, CameraView to, float t) => new(
        Vector3.Lerp(from.Position, to.Position, t), Vector3.Lerp(from.Target, to.Target, t),
        Maths.Lerp(from.FieldOfView, to.FieldOfView, t));
}
