/*
 * Defines the hero queries that the rest of the game uses instead of reading the configuration
 * document.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Prices;

namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <summary>Reads heroes.</summary>
public interface ICharacterConfiguration
{
    int GetMaxLevel(CharacterId characterId);

    /// <summary>
    /// A configured number only; damage in play comes from the level's stats.
    /// </summary>
    float GetBaseDamage(CharacterId characterId);

    IReadOnlyList<SkillId> GetDefaultSkills(CharacterId characterId);

    CharacterSkinId GetDefaultSkin(CharacterId characterId);

    /// <summary>Also those of a hidden hero.</summary>
    IReadOnlyList<CharacterSkinId> GetAllSkins(CharacterId characterId);

    /// <summary>
    /// Level 0 stands for a hero not yet bought, so it gives his purchase price.
    /// </summary>
    IPrice GetLevelUpPrice(CharacterId characterId, int currentLevel);

    IReadOnlyList<Stat> GetStats(CharacterId characterId, int level);

    IReadOnlyList<VideoClipAssetId> GetPreviewVideos(CharacterId characterId);

    /// <summary>
    /// False for a hidden hero.
    /// </summary>
    bool IsExists(CharacterId characterId);

    IReadOnlyList<CharacterId> GetAllCharacters();
}
