using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases.Cinematics;
using Skyline.Missions.Phases.Travel;
using Skyline.Presentation.Animation;

namespace Skyline.Missions.Flow.Types.Cinematic;

/// <summary>A scripted swing, after which the player goes on to a point.</summary>
public sealed record CinematicReachPointMissionConfig : MissionConfig
{
    public override MissionType Type => MissionType.Fight;

    /// <summary>Frames the start with a fade.</summary>
    public bool ShowHideScreen { get; init; }

    /// <summary>The hero to switch to first, if any.</summary>
    public CharacterId? CharacterInCutscene { get; init; }

    /// <summary>What the hero plays before the swing, if anything.</summary>
    public AnimatorTriggerInfo? CinematicAnimation { get; init; }

    public required WebIntroConfig WebIntro { get; init; }

    /// <summary>Synchronises the traffic lights after the swing.</summary>
    public bool ResetTrafficLights { get; init; }

    public ReachPointPhaseConfig? ReachPointConfig { get; init; }
}
