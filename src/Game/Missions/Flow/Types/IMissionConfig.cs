using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases.Steps;

namespace Skyline.Missions.Flow.Types;

/// <summary>The authored settings of a mission template.</summary>
public interface IMissionConfig
{
    MissionType Type { get; }

    bool ShowMissionNarrativeOnStart { get; }

    bool ShowMissionIndicator { get; }

    IMissionNarrativeConfig? StartMissionNarrative { get; }

    bool ShowFadeScreenOnComplete { get; }

    bool HideFadeScreenOnBegin { get; }

    TrySetCharacterPhaseConfig? SetCharacterConfig { get; }
}
