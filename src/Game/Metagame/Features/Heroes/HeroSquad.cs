using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Metagame.Features.Heroes;

/// <inheritdoc cref="IHeroSquad"/>
public sealed class HeroSquad : IHeroSquad
{
    private readonly HeroSquadState _state;
    private readonly CharacterSet _characterSet;
    private readonly IPersistentHealthConfiguration _persistentHealthConfiguration;
    private readonly ReactiveCollection<IHeroSquadMember> _members = [];

    public HeroSquad(
        HeroSquadState state,
        CharacterSet characterSet,
        ICharacterConfiguration characterConfiguration,
        IPersistentHealthConfiguration persistentHealthConfiguration)
    {
        _state = state;
        _characterSet = characterSet;
        _persistentHealthConfiguration = persistentHealthConfiguration;

        // A saved squad may name heroes that the game no longer has, or whose loan to the player has ended.
        var members = state.Members.Where(
            member => characterConfiguration.IsExists(member.CharacterId) && characterSet.HasCharacter(member.CharacterId));
        foreach (var member in members)
        {
            _members.Add(MemberOf(member));
        }
    }

    public IReadOnlyReactiveCollection<IHeroSquadMember> Members => _members;

    public void AddMember(CharacterId characterId)
    {
        var memberState = _state.Members.Find(member => member.CharacterId == characterId);
        if (memberState is null)
        {
            memberState = new HeroSquadMemberState { CharacterId = characterId };
            _state.Members.Add(memberState);
        }

        _members.Add(MemberOf(memberState));
    }

    public void RemoveMember(CharacterId characterId)
    {
        if (FindMember(characterId) is { } member)
        {
            _state.Members.RemoveAll(saved => saved.CharacterId == characterId);
            _members.Remove(member);
        }
    }

    public IHeroSquadMember? FindMember(CharacterId characterId) => _members.FirstOrDefault(member => member.CharacterId == characterId);

    private HeroSquadMember MemberOf(HeroSquadMemberState memberState)
    {
        var characterId = memberState.CharacterId;
        if (!_persistentHealthConfiguration.Enabled)
        {
            return new HeroSquadMember(memberState, _characterSet, healthNormalized: 1);
        }

        var member = new HeroSquadMember(memberState, _characterSet, _characterSet.GetCharacterHealthNormalized(characterId));
        member.HealthNormalized.Subscribe(health => _characterSet.SetCharacterHealthNormalized(characterId, health));
        return member;
    }
}
