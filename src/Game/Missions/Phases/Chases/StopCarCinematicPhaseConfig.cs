using Skyline.Guidance.QuickTimeEvents;
using Skyline.Presentation.Animation;

namespace Skyline.Missions.Phases.Chases;

/// <summary>How a hero stops the fleeing car by hand.</summary>
public sealed record StopCarCinematicPhaseConfig : IPhaseConfig
{
    /// <summary>Seconds in which the hero turns to the car's direction.</summary>
    public float SitOnCarDuration { get; init; } = 0.3f;

    /// <summary>Metres behind the car's front at which he lands.</summary>
    public required float HoldDistance { get; init; }

    /// <summary>Metres by which his jump rises above the straight way there.</summary>
    public required float JumpHeight { get; init; }

    /// <summary>The jump, with the events that shoot the strands.</summary>
    public required AnimatorTriggerInfo JumpFromCarAnimation { get; init; }

    /// <summary>Plays during the quick-time event.</summary>
    public required AnimatorTriggerInfo StopCarIdleAnimation { get; init; }

    public required AnimatorTriggerInfo StopCarSuccessAnimation { get; init; }

    public required AnimatorTriggerInfo StopCarFailAnimation { get; init; }

    /// <summary>Its progress brakes the car.</summary>
    public required IQuickTimeEventConfiguration StopCarQTE { get; init; }

    /// <summary>The animation event that shoots the left hand's strand.</summary>
    public required string WebSpawnLeftEvent { get; init; }

    /// <summary>The animation event that shoots the right hand's strand.</summary>
    public required string WebSpawnRightEvent { get; init; }
}
