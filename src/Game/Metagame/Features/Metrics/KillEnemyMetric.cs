using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Metrics;

/// <summary>An enemy of a wave died.</summary>
public sealed record KillEnemyMetric(DistrictId DistrictId) : IDistrictGameMetric;
