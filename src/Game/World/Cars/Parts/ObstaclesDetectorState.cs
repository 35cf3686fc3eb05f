using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.World.Cars.Parts;

/// <summary>One of a car's rays, at an angle to the right of its forward direction.</summary>
public sealed class ObstaclesDetectorState(float angle, float length)
{
    private readonly Quaternion _turn = Maths.Euler(0f, angle, 0f);

    public float Length { get; } = length;

    public bool HasObstacle { get; set; }

    public bool IsActive { get; set; }

    public Ray GetRay(Vector3 anchor, Vector3 forward) => new(anchor, Vector3.Transform(forward, _turn));

    public void Reset() => HasObstacle = IsActive = false;
}
