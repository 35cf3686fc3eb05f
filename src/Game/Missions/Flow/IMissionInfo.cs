using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Missions.Flow;

/// <summary>A mission that has been placed in the city.</summary>
public interface IMissionInfo
{
    MissionFamily Family { get; }

    /// <summary>The mission's id, such as "NotYours". Its title is the phrase that <see cref="StartMissionNarrative"/> names.</summary>
    string? Name { get; set; }

    /// <summary>Where the environment stands; indicators and distances refer to it.</summary>
    SpawnPointId MissionStartPoint { get; }

    /// <summary>The player's start point, if the mission has one.</summary>
    PlayerEntryPoint? PlayerEntryPoint { get; }

    CompleteScreenType CompleteScreenType { get; }

    bool HasCompleteScreen { get; }

    MissionEnvironmentId MissionEnvironmentId { get; }

    /// <summary>Null unless the mission type switches its environment on and off.</summary>
    SceneObject? MissionEnvironmentGameObject { get; }

    bool ShowMissionNarrativeOnStart { get; }

    bool ShowMissionIndicator { get; }

    IMissionNarrativeConfig? StartMissionNarrative { get; }

    MissionType Type { get; }

    IndicatorType IndicatorType { get; }

    /// <summary>The phases in play order, built anew by each enumeration.</summary>
    IEnumerable<IPhaseConfig> GetPhases();

    IReadOnlyList<IContent> GetReward(bool isMissionSuccess);
}
