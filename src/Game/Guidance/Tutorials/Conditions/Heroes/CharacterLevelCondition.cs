using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;

namespace Skyline.Guidance.Tutorials.Conditions.Heroes;

/// <summary>Holds while a hero has exactly this level.</summary>
public sealed class CharacterLevelCondition(CharacterId character, int level) : TutorialCondition
{
    private ICharacterProvider _characters = null!;

    [Inject]
    public void Construct(ICharacterProvider characters) => _characters = characters;

    protected override bool Check() => _characters.Get(character).Level == level;
}
