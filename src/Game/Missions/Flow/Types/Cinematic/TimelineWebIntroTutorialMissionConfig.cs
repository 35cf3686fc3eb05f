using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases.Cinematics;
using Skyline.Missions.Phases.Travel;

namespace Skyline.Missions.Flow.Types.Cinematic;

/// <summary>A cutscene that leads into the swing lesson.</summary>
public sealed record TimelineWebIntroTutorialMissionConfig : MissionConfig
{
    public override MissionType Type => MissionType.Tutorial;

    public required TimelineCutscenePhaseConfig CutscenePhase { get; init; }

    public CutsceneAttributes Attributes { get; init; } = new();

    /// <summary>Frames the start of the cutscene with a fade.</summary>
    public bool ShowHideScreen { get; init; }

    /// <summary>The hero whom the cutscene shows.</summary>
    public required CharacterId CutsceneHero { get; init; }

    public required WebIntroConfig WebIntro { get; init; }

    /// <summary>The point to reach after the lesson, if any.</summary>
    public ReachPointPhaseConfig? ReachPointConfig { get; init; }
}
