/*
 * Holds the counters that progressions share and finds them by id. A progression stores only ids,
 * which ProgressionConfiguration resolves here.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Configuration.Progressions;

/// <summary>The counters of all progressions.</summary>
public sealed class ProgressionCounterSetConfig
{
    public required List<IProgressionCounterConfig> Items { get; set; }

    public IProgressionCounterConfig GetProgressionCounterConfig(ProgressionCounterId progressionCounterId)
    {
        AssertUtils.NotEmpty(progressionCounterId, nameof(progressionCounterId));
        // An unknown id ends in the NotFound exception, while a duplicate id makes SingleOrDefault
        // itself throw.
        return Items.SingleOrDefault(counter => counter.Id == progressionCounterId)
            ?? throw CatalogueSearch.NotFound<ProgressionCounterConfig>("with id", progressionCounterId);
    }
}
