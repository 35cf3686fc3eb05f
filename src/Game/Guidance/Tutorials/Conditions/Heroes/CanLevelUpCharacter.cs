using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;

namespace Skyline.Guidance.Tutorials.Conditions.Heroes;

/// <summary>Holds while a hero can be levelled up.</summary>
public sealed class CanLevelUpCharacter(CharacterId character) : TutorialCondition
{
    private ICharacterService _characters = null!;

    [Inject]
    public void Construct(ICharacterService characters) => _characters = characters;

    protected override bool Check() => _characters.CanLevelUp(character);
}
