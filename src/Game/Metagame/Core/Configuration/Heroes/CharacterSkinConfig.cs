/*
 * Describes one skin: the hero it belongs to, its price, its asset and a separate icon for each
 * screen that shows it. CharacterSkinConfiguration finds an entry by Id and hands out single
 * properties.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;

namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <summary>A hero skin.</summary>
public sealed class CharacterSkinConfig
{
    public required CharacterSkinId Id { get; set; }

    /// <summary>
    /// Ties the skin to its hero; CharacterConfiguration.GetAllSkins collects a hero's skins by
    /// comparing this id.
    /// </summary>
    public required CharacterId CharacterId { get; set; }

    public required IPrice Price { get; set; }

    /// <summary>The skin's configuration asset.</summary>
    public required ConfigurationAssetId SkinAssetId { get; set; }

    public required SpriteAssetId IconId { get; set; }

    public required SpriteAssetId HeroSquadIconId { get; set; }

    public required SpriteAssetId CharactersListIconId { get; set; }

    public required SpriteAssetId LevelRewardIconId { get; set; }

    public required SpriteAssetId LevelRewardGlowIconId { get; set; }

    /// <summary>
    /// Reaches callers through ICharacterSkinConfiguration.GetPromoCharacterGlowIconId.
    /// </summary>
    public required SpriteAssetId PromoCharacterIconId { get; set; }

    public required SpriteAssetId ProgressionRewardIconId { get; set; }
}

/// <summary>All skins of all heroes.</summary>
public sealed class CharacterSkinSetConfig : ConfigurationAssetList<CharacterSkinConfig>;
