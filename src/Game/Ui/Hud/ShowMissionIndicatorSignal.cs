using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;

namespace Skyline.Ui.Hud;

/// <summary>Shows the way to where a mission goes on.</summary>
public readonly record struct ShowMissionIndicatorSignal(MissionType Type, SpawnPointId Point, IndicatorType IndicatorType)
{
    public ShowMissionIndicatorSignal(IMissionInfo missionInfo)
        : this(missionInfo.Type, missionInfo.MissionStartPoint, missionInfo.IndicatorType)
    {
    }
}
