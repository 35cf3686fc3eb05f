using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Progressions;

/// <summary>The base of all counters of progressions.</summary>
public abstract class ProgressionCounterConfig : IProgressionCounterConfig
{
    public required ProgressionCounterId Id { get; set; }

    public required SpriteAssetId SpriteAssetId { get; set; }

    public required LocalizationId LocalizedLabelKey { get; set; }

    /// <summary>Shown behind the counter's value.</summary>
    public string? MaxValue { get; set; }

    /// <summary>The experience is announced later, not at once.</summary>
    public bool IsDeferredExperienceDisplay { get; set; }
}
