using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units.Player;

namespace Skyline.Guidance.Tutorials.Conditions.Play;

/// <summary>Holds while one of the heroes is being played.</summary>
public sealed class CharacterSquadSelectedCondition(params CharacterId[] characters) : TutorialCondition
{
    private IHeroesSquadService _squad = null!;

    [Inject]
    public void Construct(IHeroesSquadService squad) => _squad = squad;

    protected override bool Check() => _squad.IsInitialized && Array.IndexOf(characters, _squad.SelectedMember.CharacterId) >= 0;
}
