using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;

namespace Skyline.Units.Player;

/// <summary>The player's squad of heroes.</summary>
public interface IHeroesSquadService
{
    /// <summary>Raised with the selected hero.</summary>
    event Action<CharacterId>? CharacterSelected;

    bool IsInitialized { get; }

    /// <summary>The skill families that a hero change may interrupt.</summary>
    IReadOnlyList<string> AvailableToInterruptFamilies { get; }

    IReadOnlyReactiveCollection<IHeroSquadMember> Members { get; }

    IHeroSquadMember SelectedMember { get; }

    CharacterId? PreviousCharacterId { get; }

    UpdateSquadResponse TryAddMember(CharacterId characterId);

    UpdateSquadResponse TryRemoveMember(CharacterId characterId);

    /// <summary>Call it before their loans end; one of the player's own heroes takes over.</summary>
    void RemoveLentMembers();

    SelectSquadHeroResponse TrySelectMember(CharacterId characterId);

    SelectSquadHeroResponse TrySelectFirstAliveMember();

    void RestoreMemberHealth(CharacterId characterId);

    void RestoreSquadHealth();

    /// <summary>The chosen hero gets it all, the others their share.</summary>
    void ReceiveAttackPower(float amount);

    void SetSelectedMemberHealth(float amount);

    void SpendAttackPower(float value);
}
