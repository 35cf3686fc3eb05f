namespace Skyline.Units.Events;

/// <summary>The kinds of cinematics that units have props for.</summary>
public enum CinematicType
{
    ChaseCarMission,
}
