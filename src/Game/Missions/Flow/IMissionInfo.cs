using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Missions.Flow;

/// <summary>Read-only view of a mission.</summary>
public interface IMissionInfo
{
    MissionFamily Family { get; }

    MissionType Type { get; }

    SpawnPointId MissionStartPoint { get; }

    /// <summary>How the way to the mission is shown.</summary>
    IndicatorType IndicatorType { get; }

    /// <summary>The player's start point, if the mission has one.</summary>
    PlayerEntryPoint? PlayerEntryPoint { get; }

    SceneObject? MissionEnvironmentGameObject { get; }
}
