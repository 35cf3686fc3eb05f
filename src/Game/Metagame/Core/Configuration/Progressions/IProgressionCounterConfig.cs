/*
 * Describes a counter by its id and its display data. Progressions refer to it by Id, so ids must
 * be unique within the counter set.
 */
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Progressions;

/// <summary>Something that progressions count.</summary>
public interface IProgressionCounterConfig
{
    ProgressionCounterId Id { get; }

    SpriteAssetId SpriteAssetId { get; }

    LocalizationId LocalizedLabelKey { get; }

    string? MaxValue { get; }

    bool IsDeferredExperienceDisplay { get; }
}
