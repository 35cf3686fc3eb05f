using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Skills;

/// <inheritdoc cref="ISkillFactory"/>
public sealed class SkillFactory(
    ICharacterSkillConfiguration characterSkillConfiguration, IGadgetSkillConfiguration gadgetSkillConfiguration) : ISkillFactory
{
    private readonly ICharacterSkillConfiguration _characterSkillConfiguration = AssertUtils.Required(characterSkillConfiguration);
    private readonly IGadgetSkillConfiguration _gadgetSkillConfiguration = AssertUtils.Required(gadgetSkillConfiguration);
    private readonly Dictionary<SkillId, Skill> _skills = [];

    public Skill CreateNotObtained(SkillId skillId) => Create(skillId, level: 0);

    public Skill Create(SkillId skillId, int level)
    {
        AssertUtils.NotEmpty(skillId, nameof(skillId));
        return Create(new SkillState { Id = skillId, Level = new ReactiveProperty<int>(level) });
    }

    public Skill Create(SkillState skillState)
    {
        AssertUtils.NotNull(skillState, nameof(skillState));
        AssertUtils.NotEmpty(skillState.Id, nameof(skillState.Id));

        if (_skills.TryGetValue(skillState.Id, out var skill))
        {
            skill.RaiseTo(skillState.Level.Value);
        }
        else
        {
            skill = new Skill(skillState, ConfigurationOf(skillState.Id));
            _skills.Add(skillState.Id, skill);
        }

        return skill;
    }

    public void Remove(SkillId skillId) => _skills.Remove(skillId);

    private ISkillConfigurationBase ConfigurationOf(SkillId skillId)
    {
        if (_characterSkillConfiguration.IsExists(skillId))
        {
            return _characterSkillConfiguration;
        }

        return _gadgetSkillConfiguration.IsExists(skillId)
            ? _gadgetSkillConfiguration
            : throw new InvalidOperationException($"The skill with id {skillId} does not exists in game");
    }
}
