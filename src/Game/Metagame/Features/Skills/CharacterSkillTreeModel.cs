using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Skills;

/// <inheritdoc cref="ICharacterSkillTreeModel"/>
public sealed class CharacterSkillTreeModel(ICharacterSkillConfiguration characterSkillConfiguration)
    : SkillTreeModelBase<Character>(characterSkillConfiguration, new CharacterComparer()), ICharacterSkillTreeModel
{
    private readonly ICharacterSkillConfiguration _characterSkillConfiguration = AssertUtils.Required(characterSkillConfiguration);

    public override IReadOnlyList<Skill> GetUnlockedSkills(Character character)
    {
        AssertUtils.NotNull(character, nameof(character));
        return character.IsObtained ? base.GetUnlockedSkills(character) : [];
    }

    public override bool CanObtainSkill(Character character, SkillId skillId)
    {
        AssertUtils.NotNull(character, nameof(character));
        AssertUtils.NotEmpty(skillId, nameof(skillId));
        return _characterSkillConfiguration.TryGetCharacter(skillId, out var owner)
            && owner == character.Id
            && character.IsOwned
            && base.CanObtainSkill(character, skillId);
    }

    public IReadOnlyList<SkillSlot> GetRootSkills(Character character)
    {
        AssertUtils.NotNull(character, nameof(character));
        return GetRootSkills(character, isUnlocked: character.IsObtained);
    }

    public override IReadOnlyList<SkillSlot> GetChildSkills(Character character, SkillId skillId)
    {
        AssertUtils.NotNull(character, nameof(character));
        return _characterSkillConfiguration.GetCharacter(skillId) == character.Id ? base.GetChildSkills(character, skillId) : [];
    }

    protected override IReadOnlyList<SkillId> GetAllSkillIds(Character character) =>
        _characterSkillConfiguration.GetAllSkills(character.Id);
}
