using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases.Cinematics;

namespace Skyline.Missions.Flow.Types.Cinematic;

/// <summary>A mission that is nothing but a cutscene.</summary>
public sealed record TimelineMissionConfig(TimelineCutscenePhaseConfig CutsceneConfig) : MissionConfig
{
    public override MissionType Type => MissionType.Cutscene;
}
