/*
 * Holds the sprite ids and colours of one district's progression screen as settable data.
 * DistrictProgressionConfig carries an instance, and DistrictProgressionConfiguration hands it out
 * as IDistrictProgressionViewInfo, which has no setters. The sprite ids are required, so an object
 * initializer that leaves one out doesn't compile; the four colours are not.
 */
using Skyline.Engine.Core.Numerics;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Districts;

/// <inheritdoc cref="IDistrictProgressionViewInfo"/>
public sealed class DistrictProgressionViewConfig : IDistrictProgressionViewInfo
{
    public required SpriteAssetId BgSpriteId { get; set; }

    public required SpriteAssetId LevelSpriteId { get; set; }

    public required SpriteAssetId ButtonIconSpriteId { get; set; }

    public required SpriteAssetId ButtonGlowSpriteId { get; set; }

    public required SpriteAssetId SliderBgSpriteId { get; set; }

    public required SpriteAssetId SliderBarBgSpriteId { get; set; }

    /// <summary>
    /// Not required, like the other three colours: if it is left out, it silently keeps the default
    /// value of Color.
    /// </summary>
    public Color SliderBgFirstColor { get; set; }

    public Color SliderBgSecondColor { get; set; }

    public required SpriteAssetId SliderFillSpriteId { get; set; }

    public Color SliderFillFirstColor { get; set; }

    public Color SliderFillSecondColor { get; set; }

    public required SpriteAssetId CountersBgSpriteId { get; set; }

    public required SpriteAssetId CountersDecorSpriteId { get; set; }

    /// <summary>
    /// Rewards have three looks: default, highlight and active. Default and highlight each add a
    /// background for the disabled state, while active adds a glow instead.
    /// </summary>
    public required SpriteAssetId DefaultRewardBgSpriteId { get; set; }

    public required SpriteAssetId DefaultRewardBorderSpriteId { get; set; }

    public required SpriteAssetId DefaultDisableRewardBgSpriteId { get; set; }

    public required SpriteAssetId HighlightRewardBgSpriteId { get; set; }

    public required SpriteAssetId HighlightRewardBorderSpriteId { get; set; }

    public required SpriteAssetId HighlightDisableRewardBgSpriteId { get; set; }

    public required SpriteAssetId ActiveRewardBgSpriteId { get; set; }

    public required SpriteAssetId ActiveRewardBorderSpriteId { get; set; }

    public required SpriteAssetId ActiveRewardGlowSpriteId { get; set; }

    public required SpriteAssetId LockSpriteId { get; set; }

    public required SpriteAssetId ExperienceBgSpriteId { get; set; }
}
