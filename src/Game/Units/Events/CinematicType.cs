namespace Skyline.Units.Events;

/// <summary>The kinds of cinematics that units have things for.</summary>
public enum CinematicType
{
    ChaseCarMission,
}
