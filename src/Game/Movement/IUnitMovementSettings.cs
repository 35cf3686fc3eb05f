namespace Skyline.Movement;

/// <summary>A unit's movement settings; the same object is also its <see cref="ILayersConfig"/>.</summary>
public interface IUnitMovementSettings
{
    MovementStats Stats { get; }

    bool EnableClimbing { get; }

    bool EnableWallRunning { get; }
}
