namespace Skyline.Missions.Flow.Side;

/// <summary>Provides the side mission that stands in the city.</summary>
public interface ISideMissionInfoProvider
{
    /// <summary>Null until one is started.</summary>
    IMissionInfo? CurrentMissionInfo { get; }
}
