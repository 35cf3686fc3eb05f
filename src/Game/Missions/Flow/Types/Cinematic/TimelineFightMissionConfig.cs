using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases.Cinematics;

namespace Skyline.Missions.Flow.Types.Cinematic;

/// <summary>The settings of all fights between cutscenes.</summary>
public abstract record TimelineFightMissionConfig : StagedFightMissionConfig
{
    /// <summary>The opening cutscene, if any.</summary>
    public TimelineCutscenePhaseConfig? CutscenePhase { get; init; }

    public CutsceneAttributes Attributes { get; init; } = new();

    /// <summary>The hero whom the cutscenes show.</summary>
    public required CharacterId CutsceneHero { get; init; }

    /// <summary>Fades out and in again after the opening cutscene.</summary>
    public bool ShowHideScreenAfterCutscene { get; init; }

    public bool HideMissionEnvironmentDuringCutscene { get; init; }

    /// <summary>Fades out before the closing cutscene.</summary>
    public bool ShowFadeScreenBeforeCompleteCutscene { get; init; }

    /// <summary>The closing cutscene, if any.</summary>
    public TimelineCutscenePhaseConfig? CutsceneAfterFightPhase { get; init; }

    public bool HideMissionEnvironmentDuringCompleteCutscene { get; init; }
}
