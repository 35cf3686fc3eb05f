using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Districts.Counters;

/// <summary>Something that a district counts, as it is shown.</summary>
public interface IProgressionCounterInfo
{
    ProgressionCounterId Id { get; }

    int Current { get; }

    SpriteAssetId SpriteAssetId { get; }

    LocalizationId LocalizedLabelKey { get; }

    /// <summary>Shown behind the count, which itself has no end.</summary>
    string? MaxValue { get; }

    /// <summary>Whether what it earns is told later, not at once.</summary>
    bool IsDeferredExperienceDisplay { get; }
}
