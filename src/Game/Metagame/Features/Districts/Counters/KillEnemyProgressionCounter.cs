using Skyline.Metagame.Core.Configuration.Progressions;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Metrics;

namespace Skyline.Metagame.Features.Districts.Counters;

/// <summary>Counts defeated enemies.</summary>
public sealed class KillEnemyProgressionCounter(
    ProgressionCounterState state, IProgressionCounterConfig counterConfig, int experienceReward, DistrictId districtId)
    : DistrictProgressionCounter<KillEnemyMetric>(state, counterConfig, experienceReward, districtId);
