/*
 * Manages the player's squad of heroes: membership, selection, health and attack power. Initialize
 * builds the squad from the saved state and must run before the members are used. Membership
 * changes and squad healing are saved at once, while changes of attack power or of the selected
 * member's health only alter the values in memory. Selecting a hero goes through the character
 * service, and listeners are told afterwards.
 */
using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Heroes;
using Skyline.Utilities;

namespace Skyline.Units.Player;

/// <inheritdoc cref="IHeroesSquadService"/>
public sealed class HeroSquadService(
    IGameStateStorage gameStateStorage,
    IHeroSquadConfiguration configuration,
    ICharacterService characterService,
    ICharacterSetFactory characterSetFactory,
    ICharacterConfiguration characterConfiguration,
    IAttackPowerConfiguration attackPowerConfiguration,
    IPersistentHealthConfiguration persistentHealthConfiguration,
    IPlayerProvider playerProvider) : IHeroesSquadService, INeedInitialize
{
    private IHeroSquad _squad = null!;

    public event Action<CharacterId>? CharacterSelected;

    public bool IsInitialized { get; private set; }

    public IReadOnlyList<string> AvailableToInterruptFamilies => configuration.AvailableToInterruptFamilies;

    public IReadOnlyReactiveCollection<IHeroSquadMember> Members => _squad.Members;

    /// <summary>
    /// Throws when no member is selected, so callers rely on the selection that validation sets up.
    /// </summary>
    public IHeroSquadMember SelectedMember =>
        Members.FirstOrDefault(static member => member.IsSelected)
        ?? throw new InvalidOperationException("Selected member in hero squad not exist!");

    public CharacterId? PreviousCharacterId { get; private set; }

    public void Initialize()
    {
        var state = gameStateStorage.Get();
        var characterSet = characterSetFactory.Create(state.CharacterSet);
        _squad = new HeroSquad(state.HeroesSquad, characterSet, characterConfiguration, persistentHealthConfiguration);
        // Repairs the loaded squad before it is reported as initialized.
        ValidateSquad();
        IsInitialized = true;
    }

    public UpdateSquadResponse TryAddMember(CharacterId characterId)
    {
        // The order of checks decides the answer: a hero already in a full squad gives
        // AlreadyAdded, not SquadFull.
        if (_squad.FindMember(characterId) is not null)
        {
            return UpdateSquadResponse.AlreadyAdded;
        }

        if (!characterService.CanSelect(characterId))
        {
            return UpdateSquadResponse.CharacterLocked;
        }

        if (Members.Count >= configuration.MembersAmountLimit)
        {
            return UpdateSquadResponse.SquadFull;
        }

        _squad.AddMember(characterId);
        Save();
        return UpdateSquadResponse.Success;
    }

    public UpdateSquadResponse TryRemoveMember(CharacterId characterId)
    {
        // The last member can't be removed, whichever id is passed.
        if (Members.Count < 2)
        {
            return UpdateSquadResponse.SquadCantBeEmpty;
        }

        _squad.RemoveMember(characterId);
        Save();
        return UpdateSquadResponse.Success;
    }

    public void RemoveLentMembers()
    {
        var heroes = gameStateStorage.Get().CharacterSet;
        var lent = heroes.TemporaryCharacters.ConvertAll(static hero => hero.Id);
        // A selected lent hero is replaced by an own one before the removal, so that the squad
        // keeps a selected member.
        if (lent.Contains(SelectedMember.CharacterId))
        {
            var own = characterSetFactory.Create(heroes).SelectedOwnCharacter.Id;
            // Healing first matters because Select, unlike TrySelectMember, doesn't refuse a dead
            // hero.
            RestoreMemberHealth(own);
            Select(own);
        }

        lent.ForEach(hero => TryRemoveMember(hero));
    }

    /// <summary>
    /// Cases are tried from the top, so a dead hero who is also selected gives Dead, not
    /// AlreadySelected.
    /// </summary>
    public SelectSquadHeroResponse TrySelectMember(CharacterId characterId) => _squad.FindMember(characterId) switch
    {
        null => SelectSquadHeroResponse.MemberNotExist,
        { HealthNormalized.Value: <= 0f } => SelectSquadHeroResponse.Dead,
        { IsSelected: true } => SelectSquadHeroResponse.AlreadySelected,
        _ => Select(characterId),
    };

    /// <summary>
    /// If the first living member is already selected, the answer is AlreadySelected and no other
    /// member is tried.
    /// </summary>
    public SelectSquadHeroResponse TrySelectFirstAliveMember() =>
        Members.FirstOrDefault(static member => member.HealthNormalized.Value > 0f) is { } member
            ? TrySelectMember(member.CharacterId)
            : SelectSquadHeroResponse.SquadDead;

    public void RestoreMemberHealth(CharacterId characterId)
    {
        if (_squad.FindMember(characterId) is not { } member)
        {
            return;
        }

        member.HealthNormalized.Value = 1f;
        // Health alone is worth saving only when it persists between sessions.
        if (persistentHealthConfiguration.Enabled)
        {
            Save();
        }
    }

    public void RestoreSquadHealth()
    {
        foreach (var member in Members)
        {
            // Raises health to full but keeps anything above it: 0.4 becomes 1, while 1.2 stays.
            member.HealthNormalized.Value = Math.Max(member.HealthNormalized.Value, 1f);
        }

        if (playerProvider.Player is { } player)
        {
            // The player unit holds its own health in absolute points, so it needs healing too;
            // otherwise its old value could be copied back to the selected member.
            player.State.SetHealth(Math.Max(player.State.Health.Value, player.State.HealthLimit.Value));
        }

        Save();
    }

    public void ReceiveAttackPower(float amount)
    {
        foreach (var member in Members)
        {
            if (member.HealthNormalized.Value > 0f)
            {
                // Living members in reserve get a scaled share: for an amount of 10 and a scale of
                // 0.5, the selected hero gains 10 and the others 5, each capped at the ultimate's
                // cost. Dead members gain nothing.
                var share = member.IsSelected ? amount : amount * configuration.AttackPowerScale;
                member.AttackPower.Value = Math.Min(member.AttackPower.Value + share, attackPowerConfiguration.AttackPowerForUltimate);
            }
        }
    }

    public void SetSelectedMemberHealth(float amount) => SelectedMember.HealthNormalized.Value = amount;

    public void SpendAttackPower(float value)
    {
        var attackPower = SelectedMember.AttackPower;
        // Stops at zero, so spending 50 from 30 leaves 0.
        attackPower.Value = Math.Max(attackPower.Value - value, 0f);
    }

    /// <summary>A squad always holds the chosen hero and never more than its limit, which may have changed since it was saved.</summary>
    private void ValidateSquad()
    {
        if (!Members.Any(static member => member.IsSelected))
        {
            // Comes before the trimming, since this addition can itself push the squad over the
            // limit.
            _squad.AddMember(characterService.GetSelected().Id);
        }

        // Drops unselected members from the front: five members with a limit of three lose the
        // first two unselected. The check against one keeps the selected hero even if the limit is
        // zero.
        while (Members.Count > 1 && Members.Count > configuration.MembersAmountLimit)
        {
            _squad.RemoveMember(Members.First(static member => !member.IsSelected).CharacterId);
        }
    }

    private SelectSquadHeroResponse Select(CharacterId characterId)
    {
        // Read before the switch, while SelectedMember is still the old hero.
        PreviousCharacterId = SelectedMember.CharacterId;
        characterService.Select(characterId);
        CharacterSelected?.Invoke(characterId);
        return SelectSquadHeroResponse.Success;
    }

    private void Save() => gameStateStorage.Save(gameStateStorage.Get());
}
