using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>Finds heroes by themselves and by what belongs to them.</summary>
public interface ICharacterProvider
{
    /// <summary>The player's hero, or the same at level 0 if they don't have it.</summary>
    Character Get(CharacterId characterId);

    Character? Find(GadgetId gadgetId);

    Character? Find(SkillId skillId);

    Character? Find(CharacterSkinId characterSkinId);

    /// <summary>The heroes that the player may play now, those on loan last.</summary>
    IReadOnlyList<Character> GetObtained();

    /// <summary>The heroes that the player has for good.</summary>
    IReadOnlyList<Character> GetOwned();

    /// <summary>All heroes of the game; those that the player doesn't have are at level 0.</summary>
    IReadOnlyList<Character> GetAll();
}
