using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Missions.Flow;

/// <summary>One mission, as all who deal with it see it.</summary>
public interface IMissionInfo
{
    MissionFamily Family { get; }

    MissionType Type { get; }

    SpawnPointId MissionStartPoint { get; }

    /// <summary>How the way to the mission is shown.</summary>
    IndicatorType IndicatorType { get; }

    /// <summary>Where the player is put, if the mission says so.</summary>
    PlayerEntryPoint? PlayerEntryPoint { get; }
}
