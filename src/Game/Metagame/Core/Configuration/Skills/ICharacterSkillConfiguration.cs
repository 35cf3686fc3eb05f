/*
 * Adds to the common skill questions those that link a skill to its hero.
 */
using System.Diagnostics.CodeAnalysis;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Skills;

/// <summary>Reads the skills of heroes.</summary>
public interface ICharacterSkillConfiguration : ISkillConfigurationBase
{
    CharacterId GetCharacter(SkillId skillId);

    /// <summary>
    /// For skills that may belong to no hero; false comes with a null id.
    /// </summary>
    bool TryGetCharacter(SkillId skillId, [NotNullWhen(true)] out CharacterId? characterId);

    IReadOnlyList<SkillId> GetAllSkills(CharacterId characterId);

    IReadOnlyList<SkillId> GetAllUltimates(CharacterId characterId);
}
