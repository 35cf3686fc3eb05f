using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Features.Metrics;

/// <summary>The player completed a mission.</summary>
public sealed record CompleteMissionMetric(
    MissionFamily MissionFamily, MissionType MissionType, bool HasRewardScreen, DistrictId DistrictId) : IDistrictGameMetric;
