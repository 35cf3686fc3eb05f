using Skyline.Engine.Core.Numerics;

namespace Skyline.Movement.States;

/// <summary>The run that grows faster and faster.</summary>
public sealed class GroundedAccelerationMovementSettings
{
    public float MaxSpeed { get; init; }

    /// <summary>Seconds from the common run to the top speed.</summary>
    public float AccelerationTime { get; init; }

    /// <summary>Seconds from the top speed to a stop.</summary>
    public float DeccelerationTime { get; init; }

    /// <summary>How much speed hampers turning.</summary>
    public float AngularSpeedSlowdown { get; init; } = 1f;

    public Curve AngularSpeedSlowdownCurve { get; init; } = new();
}
