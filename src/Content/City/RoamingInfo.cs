using Skyline.Missions.Flow;

namespace Skyline.Content.City;

/// <summary>Who roams the city freely has no mission.</summary>
public sealed class RoamingInfo : ICurrentMissionInfoProvider
{
    public IMissionInfo? CurrentMissionInfo => null;
}
