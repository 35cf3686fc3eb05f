/*
 * Defines the skin queries by skin id, so that callers depend neither on the configuration
 * document nor on how a skin is stored in it.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;

namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <summary>Reads hero skins.</summary>
public interface ICharacterSkinConfiguration
{
    /// <summary>
    /// Returns conditions for skins of different heroes together; match them to a skin by
    /// CharacterSkinId.
    /// </summary>
    IReadOnlyList<ICharacterSkinUnlockerConfig> GetAllSkinUnlockers();

    CharacterId GetCharacter(CharacterSkinId characterSkinId);

    IPrice GetPrice(CharacterSkinId characterSkinId);

    /// <summary>
    /// Identifies the skin's configuration asset, as opposed to the sprites that the icon getters
    /// below identify.
    /// </summary>
    ConfigurationAssetId GetSkinAssetId(CharacterSkinId characterSkinId);

    SpriteAssetId GetIconId(CharacterSkinId characterSkinId);

    SpriteAssetId GetHeroSquadIconId(CharacterSkinId characterSkinId);

    SpriteAssetId GetCharactersListIconId(CharacterSkinId characterSkinId);

    SpriteAssetId GetLevelRewardIconId(CharacterSkinId characterSkinId);

    SpriteAssetId GetLevelRewardGlowIconId(CharacterSkinId characterSkinId);

    SpriteAssetId GetPromoCharacterGlowIconId(CharacterSkinId characterSkinId);

    SpriteAssetId GetProgressionRewardIconId(CharacterSkinId characterSkinId);
}
