using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases.Steps;

namespace Skyline.Missions.Flow.Types;

/// <summary>The settings that all kinds of missions share.</summary>
public abstract record MissionConfig : IMissionConfig
{
    public abstract MissionType Type { get; }

    /// <summary>Plays the narrative when the mission starts; otherwise a narrative phase may play it later.</summary>
    public bool ShowMissionNarrativeOnStart { get; init; }

    /// <summary>Shows an indicator at the start point while the mission runs.</summary>
    public bool ShowMissionIndicator { get; init; }

    /// <summary>Fades in from black before the first phase.</summary>
    public bool HideFadeScreenOnBegin { get; init; }

    /// <summary>Fades to black after the last phase.</summary>
    public bool ShowFadeScreenOnComplete { get; init; }

    /// <summary>The radio message and the mission's name.</summary>
    public IMissionNarrativeConfig? StartMissionNarrative { get; init; }

    /// <summary>The squad hero that the mission switches to first, if any.</summary>
    public TrySetCharacterPhaseConfig? SetCharacterConfig { get; init; }
}
