using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <summary>Unlocks a skin as the reward of a district's progression.</summary>
public sealed class CharacterSkinProgressionRewardUnlockerConfig : CharacterSkinUnlockerConfig
{
    public required SpriteAssetId NameIconId { get; set; }

    public required LocalizationId LocalizedNameKey { get; set; }

    public required LocalizationId LocalizedDescriptionKey { get; set; }
}
