using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases.Cinematics;
using Skyline.Presentation.Animation;

namespace Skyline.Missions.Flow.Types.Cinematic;

/// <summary>A mission that is one scripted swing.</summary>
public sealed record WebIntroTutorialMissionConfig : MissionConfig
{
    public override MissionType Type => MissionType.Tutorial;

    /// <summary>What the hero plays before the swing, if anything.</summary>
    public AnimatorTriggerInfo? CinematicAnimation { get; init; }

    public required WebIntroConfig WebIntro { get; init; }

    /// <summary>Synchronises the traffic lights after the swing.</summary>
    public bool ResetTrafficLights { get; init; }
}
