using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.World.Roads;

/// <summary>A straight lane from its input point to its output point.</summary>
public sealed class RoadLane(Vector3 input, Vector3 output)
{
    private const float RightTurnAngle = 45f;

    public Vector3 Input { get; } = input;

    public Vector3 Output { get; } = output;

    public Vector3 Direction { get; } = (output - input).Normalized();

    public float Length { get; } = Vector3.Distance(input, output);

    public Vector3 GetClosestPoint(Vector3 position) =>
        Input + Direction * Math.Clamp(Vector3.Dot(position - Input, Direction), 0f, Length);

    public Vector3 GetPoint(float positionOnLane) => Vector3.Lerp(Input, Output, Math.Clamp(positionOnLane, 0f, 1f));

    public bool IsTurnRight(RoadLane nextLane) => Maths.SignedAngle(Direction, nextLane.Direction, Maths.Up) >= RightTurnAngle;
}
