/*
 * Answers questions about heroes from the hero and skin sections of the configuration. Most
 * queries go through Hero, which finds one hero by id, and then read a property or one of his
 * level entries. Existence checks, the list of heroes and the list of skins scan the sets
 * directly, so an unknown id gives false or an empty list there.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Prices;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <inheritdoc cref="ICharacterConfiguration"/>
public sealed class CharacterConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), ICharacterConfiguration
{
    /// <summary>
    /// Takes the highest Level value, not the number of entries: levels 0 to 3 give 3. A hero
    /// without levels makes Max throw.
    /// </summary>
    public int GetMaxLevel(CharacterId characterId) => Hero(characterId).Levels.Max(entry => entry.Level);

    public float GetBaseDamage(CharacterId characterId) => Hero(characterId).BaseDamage;

    public IReadOnlyList<SkillId> GetDefaultSkills(CharacterId characterId) => Hero(characterId).DefaultSkills;

    public CharacterSkinId GetDefaultSkin(CharacterId characterId) => Hero(characterId).DefaultSkin;

    /// <summary>
    /// Doesn't look the hero up, so a hero without skins gives an empty list.
    /// </summary>
    public IReadOnlyList<CharacterSkinId> GetAllSkins(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId, nameof(characterId));
        return [.. Config.CharacterSkinSet.Where(skin => skin.CharacterId == characterId).Select(skin => skin.Id)];
    }

    /// <summary>
    /// Takes the level the hero has now, not the one he is to reach: 3 gives the price of going
    /// from 3 to 4.
    /// </summary>
    public IPrice GetLevelUpPrice(CharacterId characterId, int currentLevel) =>
        Hero(characterId).GetLevelConfig(currentLevel).LevelUpPrice;

    /// <summary>
    /// The list is the configuration's own, not a copy, so callers must not change it.
    /// </summary>
    public IReadOnlyList<Stat> GetStats(CharacterId characterId, int level) => Hero(characterId).GetLevelConfig(level).Stats;

    public IReadOnlyList<VideoClipAssetId> GetPreviewVideos(CharacterId characterId) => Hero(characterId).CharacterPreviewVideo;

    /// <summary>
    /// Uses the same hidden filter as GetAllCharacters, so the two agree on which heroes exist.
    /// </summary>
    public bool IsExists(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId, nameof(characterId));
        return Config.CharacterSet.Any(hero => !hero.IsHidden && hero.Id == characterId);
    }

    public IReadOnlyList<CharacterId> GetAllCharacters() => [.. Config.CharacterSet.Where(hero => !hero.IsHidden).Select(hero => hero.Id)];

    private CharacterConfig Hero(CharacterId characterId) => Config.GetCharacterConfig(characterId);
}
