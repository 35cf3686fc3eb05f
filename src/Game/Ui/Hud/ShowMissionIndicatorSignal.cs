using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;

namespace Skyline.Ui.Hud;

/// <summary>Shows an indicator at a mission's next objective.</summary>
public readonly record struct ShowMissionIndicatorSignal(MissionType Type, SpawnPointId Point, IndicatorType IndicatorType)
{
    public ShowMissionIndicatorSignal(IMissionInfo missionInfo)
        : this(missionInfo.Type, missionInfo.MissionStartPoint, missionInfo.IndicatorType)
    {
    }
}
