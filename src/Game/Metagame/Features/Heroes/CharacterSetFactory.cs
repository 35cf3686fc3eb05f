using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Heroes;

/// <inheritdoc cref="ICharacterSetFactory"/>
public sealed class CharacterSetFactory(ICharacterFactory characterFactory, ICharacterSkillConfiguration characterSkillConfiguration)
    : ICharacterSetFactory
{
    private readonly ICharacterFactory _characterFactory = AssertUtils.Required(characterFactory);
    private readonly ICharacterSkillConfiguration _characterSkillConfiguration = AssertUtils.Required(characterSkillConfiguration);

    public CharacterSet Create(CharacterSetState characterSetState) =>
        new(characterSetState, _characterFactory, _characterSkillConfiguration);
}
