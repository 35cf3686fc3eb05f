/*
 * Describes one district for display, read-only: its name, font colour and icons.
 */
using Skyline.Engine.Core.Numerics;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Districts;

/// <summary>How a district presents itself.</summary>
public interface IDistrictInfo
{
    DistrictId Id { get; }

    Color FontColor { get; }

    /// <summary>
    /// A key to be looked up in the localized texts, not the name to show.
    /// </summary>
    LocalizationId LocalizedNameKey { get; }

    /// <summary>
    /// The active and disabled states have an icon each; the glow is a separate sprite.
    /// </summary>
    SpriteAssetId ActiveIconId { get; }

    SpriteAssetId DisableIconId { get; }

    SpriteAssetId GlowIconId { get; }
}
