using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>The heroes that fight together.</summary>
public interface IHeroSquad
{
    IReadOnlyReactiveCollection<IHeroSquadMember> Members { get; }

    void AddMember(CharacterId characterId);

    void RemoveMember(CharacterId characterId);

    IHeroSquadMember? FindMember(CharacterId characterId);
}
