using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Features.Heroes;

namespace Skyline.Guidance.Tutorials.Conditions.Heroes;

/// <summary>Holds while the player has exactly so many heroes.</summary>
public sealed class CharactersObtainedCountCondition(int count) : TutorialCondition
{
    private ICharacterProvider _characters = null!;

    [Inject]
    public void Construct(ICharacterProvider characters) => _characters = characters;

    protected override bool Check() => _characters.GetObtained().Count == count;
}
