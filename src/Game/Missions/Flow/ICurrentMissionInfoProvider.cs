namespace Skyline.Missions.Flow;

/// <summary>The running mission: the campaign's, else a side mission.</summary>
public interface ICurrentMissionInfoProvider
{
    IMissionInfo? CurrentMissionInfo { get; }
}
