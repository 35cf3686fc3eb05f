/*
 * Serves the skills of heroes. The base class answers the questions common to all skills through
 * SkillSet and GetSkillConfig, which are bound here to the hero catalogue; this class adds the
 * link between skills and heroes.
 */
using System.Diagnostics.CodeAnalysis;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Configuration.Skills;

/// <inheritdoc cref="ICharacterSkillConfiguration"/>
public sealed class CharacterSkillConfiguration(IGameConfigProvider gameConfigProvider)
    : SkillConfigurationBase(gameConfigProvider), ICharacterSkillConfiguration
{
    protected override IReadOnlyList<SkillConfigBase> SkillSet => Config.CharacterSkillSet;

    public CharacterId GetCharacter(SkillId skillId) => Config.GetCharacterSkillConfig(skillId).CharacterId;

    public bool TryGetCharacter(SkillId skillId, [NotNullWhen(true)] out CharacterId? characterId)
    {
        // The Try lookup yields null for a skill it does not find, which becomes a false result.
        characterId = Config.TryGetCharacterSkillConfig(skillId)?.CharacterId;
        return characterId != null;
    }

    /// <summary>
    /// Ultimates are included here too.
    /// </summary>
    public IReadOnlyList<SkillId> GetAllSkills(CharacterId characterId) => [.. Skills(characterId).Select(skill => skill.Id)];

    public IReadOnlyList<SkillId> GetAllUltimates(CharacterId characterId) =>
        [.. Skills(characterId).Where(skill => skill.IsUltimate).Select(skill => skill.Id)];

    protected override SkillConfigBase GetSkillConfig(SkillId skillId) => Config.GetCharacterSkillConfig(skillId);

    /// <summary>
    /// Shared filter of both lists, which leaves out hidden skills. The id is checked at once, but
    /// the filtering runs only when the callers copy the result into a list.
    /// </summary>
    private IEnumerable<CharacterSkillConfig> Skills(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId, nameof(characterId));
        return Config.CharacterSkillSet.Where(skill => !skill.IsHidden && skill.CharacterId == characterId);
    }
}
