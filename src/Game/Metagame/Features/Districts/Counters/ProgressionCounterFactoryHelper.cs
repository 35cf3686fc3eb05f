/*
 * Maps each configuration type to its counter class and passes on the state, experience and
 * district unchanged. The pattern match also gives the counter its specific configuration type,
 * which the mission and loot box counters need for their filters.
 */
using Skyline.Metagame.Core.Configuration.Progressions;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Districts.Counters;

/// <summary>Chooses the counter that a configuration asks for.</summary>
public static class ProgressionCounterFactoryHelper
{
    public static IProgressionCounter Create(
        ProgressionCounterState progressionCounterState,
        IProgressionCounterConfig progressionCounterConfig,
        int experienceReward,
        DistrictId districtId)
    {
        AssertUtils.NotNull(progressionCounterState, nameof(progressionCounterState));
        // Without this check, null would reach the last case, which calls GetType on it.
        AssertUtils.NotNull(progressionCounterConfig, nameof(progressionCounterConfig));

        // A new configuration type needs its own case here, or making its counter throws.
        return progressionCounterConfig switch
        {
            CompleteMissionProgressionCounterConfig missions =>
                new CompleteMissionProgressionCounter(progressionCounterState, missions, experienceReward, districtId),
            OpenLootBoxProgressionCounterConfig lootBoxes =>
                new OpenLootBoxProgressionCounter(progressionCounterState, lootBoxes, experienceReward, districtId),
            KillEnemyProgressionCounterConfig enemies =>
                new KillEnemyProgressionCounter(progressionCounterState, enemies, experienceReward, districtId),
            _ => throw new NotImplementedException(
                $"The progression counter configuration of type {progressionCounterConfig.GetType().Name} is not supported."),
        };
    }
}
