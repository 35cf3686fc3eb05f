using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Units.Player;

namespace Skyline.Guidance.Tutorials.Conditions.Heroes;

/// <summary>Holds while the hero who is being played wears a skin.</summary>
public sealed class CharacterSkinSelectedCondition(CharacterSkinId skinId) : TutorialCondition
{
    private ICharacterProvider _characters = null!;
    private IHeroesSquadService _squad = null!;

    [Inject]
    public void Construct(ICharacterProvider characters, IHeroesSquadService squad)
    {
        _characters = characters;
        _squad = squad;
    }

    protected override bool Check() => _characters.Get(_squad.SelectedMember.CharacterId).CurrentSkin?.Id == skinId;
}
