/*
 * Lets a screen read its sprites and colours without being able to change the configuration behind
 * them. DistrictProgressionViewConfig implements it with settable properties, so a member added
 * here must be added there too.
 */
using Skyline.Engine.Core.Numerics;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Districts;

/// <summary>The sprites and colours of a district's progression screen.</summary>
public interface IDistrictProgressionViewInfo
{
    SpriteAssetId BgSpriteId { get; }

    SpriteAssetId LevelSpriteId { get; }

    SpriteAssetId ButtonIconSpriteId { get; }

    SpriteAssetId ButtonGlowSpriteId { get; }

    SpriteAssetId SliderBgSpriteId { get; }

    SpriteAssetId SliderBarBgSpriteId { get; }

    /// <summary>
    /// Background and fill of the slider each take a sprite and a pair of colours, so a district
    /// can differ in colour alone.
    /// </summary>
    Color SliderBgFirstColor { get; }

    Color SliderBgSecondColor { get; }

    SpriteAssetId SliderFillSpriteId { get; }

    Color SliderFillFirstColor { get; }

    Color SliderFillSecondColor { get; }

    SpriteAssetId CountersBgSpriteId { get; }

    SpriteAssetId CountersDecorSpriteId { get; }

    /// <summary>
    /// The reward sprites come in sets, by look. A disabled background exists for default and
    /// highlight only, and a glow for active only.
    /// </summary>
    SpriteAssetId DefaultRewardBgSpriteId { get; }

    SpriteAssetId DefaultRewardBorderSpriteId { get; }

    SpriteAssetId DefaultDisableRewardBgSpriteId { get; }

    SpriteAssetId HighlightRewardBgSpriteId { get; }

    SpriteAssetId HighlightRewardBorderSpriteId { get; }

    SpriteAssetId HighlightDisableRewardBgSpriteId { get; }

    SpriteAssetId ActiveRewardBgSpriteId { get; }

    SpriteAssetId ActiveRewardBorderSpriteId { get; }

    SpriteAssetId ActiveRewardGlowSpriteId { get; }

    SpriteAssetId LockSpriteId { get; }

    SpriteAssetId ExperienceBgSpriteId { get; }
}
