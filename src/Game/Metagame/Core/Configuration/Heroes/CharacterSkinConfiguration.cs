/*
 * Serves the properties of hero skins by skin id, along with the conditions that unlock skins. The
 * getters for a single skin share one path: Skin checks the id, finds the entry in the
 * configuration, and the getter returns one property of it. Nothing is cached here, so the answers
 * follow the current document.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <inheritdoc cref="ICharacterSkinConfiguration"/>
public sealed class CharacterSkinConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), ICharacterSkinConfiguration
{
    /// <summary>
    /// Returns the configured list itself, not a copy. Entries are of different kinds, so a caller
    /// has to look at the concrete type to learn how a skin is unlocked.
    /// </summary>
    public IReadOnlyList<ICharacterSkinUnlockerConfig> GetAllSkinUnlockers() => Config.CharacterSkinUnlockerSet.Items;

    public CharacterId GetCharacter(CharacterSkinId characterSkinId) => Skin(characterSkinId).CharacterId;

    public IPrice GetPrice(CharacterSkinId characterSkinId) => Skin(characterSkinId).Price;

    public ConfigurationAssetId GetSkinAssetId(CharacterSkinId characterSkinId) => Skin(characterSkinId).SkinAssetId;

    public SpriteAssetId GetIconId(CharacterSkinId characterSkinId) => Skin(characterSkinId).IconId;

    public SpriteAssetId GetHeroSquadIconId(CharacterSkinId characterSkinId) => Skin(characterSkinId).HeroSquadIconId;

    public SpriteAssetId GetCharactersListIconId(CharacterSkinId characterSkinId) => Skin(characterSkinId).CharactersListIconId;

    public SpriteAssetId GetLevelRewardIconId(CharacterSkinId characterSkinId) => Skin(characterSkinId).LevelRewardIconId;

    public SpriteAssetId GetLevelRewardGlowIconId(CharacterSkinId characterSkinId) => Skin(characterSkinId).LevelRewardGlowIconId;

    public SpriteAssetId GetPromoCharacterGlowIconId(CharacterSkinId characterSkinId) => Skin(characterSkinId).PromoCharacterIconId;

    public SpriteAssetId GetProgressionRewardIconId(CharacterSkinId characterSkinId) => Skin(characterSkinId).ProgressionRewardIconId;

    /// <summary>
    /// Checks the id before the lookup, so an empty id is reported under its parameter name rather
    /// than as a skin that can't be found.
    /// </summary>
    private CharacterSkinConfig Skin(CharacterSkinId characterSkinId)
    {
        AssertUtils.NotEmpty(characterSkinId, nameof(characterSkinId));
        return Config.GetCharacterSkinConfig(characterSkinId);
    }
}
