/*
 * Pairs the goal that unlocks a skin with the icon and the localized text that present it; the
 * skin's id comes from the base class.
 */
using Skyline.Metagame.Core.Configuration.Progressions;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <summary>Unlocks a skin when a goal is reached.</summary>
public sealed class CharacterSkinGoalUnlockerConfig : CharacterSkinUnlockerConfig
{
    public required SpriteAssetId GoalIconId { get; set; }

    public required LocalizationId GoalLocalizedDescriptionKey { get; set; }

    public required IGoalConfig Goal { get; set; }
}
