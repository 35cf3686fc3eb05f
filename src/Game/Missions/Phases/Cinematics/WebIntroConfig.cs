using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;

namespace Skyline.Missions.Phases.Cinematics;

/// <summary>A scripted swing that waits for the player to hold a button and to let go of it.</summary>
public sealed record WebIntroConfig
{
    /// <summary>Its events start the hold and the release step.</summary>
    public required AnimatorTriggerInfo TutorialAnimation { get; init; }

    /// <summary>Real seconds over which time slows down.</summary>
    public float TimeFreezeDuration { get; init; }

    /// <summary>Real seconds over which it comes back.</summary>
    public float TimeUnfreezeDuration { get; init; }

    public required string StartHoldTutorialEvent { get; init; }

    public required string StartReleaseTutorialEvent { get; init; }

    /// <summary>The input action to hold and release.</summary>
    public required string ButtonAction { get; init; }

    /// <summary>The tutorial target tag of the hints for the hold step.</summary>
    public required string HoldPanelName { get; init; }

    /// <summary>The tutorial target tag of the hints for the release step.</summary>
    public required string ReleasePanelName { get; init; }

    public bool DisableSkillButtons { get; init; }

    /// <summary>The skill families whose buttons stay enabled.</summary>
    public IReadOnlyList<string>? EnabledSkills { get; init; }

    /// <summary>Launches the hero when the animation ends.</summary>
    public required ActiveSkillModel JumpSkill { get; init; }
}
