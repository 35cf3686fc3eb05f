using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Metagame.Features.Heroes;

/// <inheritdoc cref="IHeroSquadMember"/>
public sealed class HeroSquadMember(HeroSquadMemberState state, CharacterSet characterSet, float healthNormalized)
    : IHeroSquadMember, IHasState<HeroSquadMemberState>
{
    public bool IsSelected => characterSet.IsSelected(CharacterId);

    public bool HasUltimate => characterSet.HasUnlockedUltimates(CharacterId);

    public CharacterId CharacterId => State.CharacterId;

    public IReactiveProperty<float> HealthNormalized { get; } = new ReactiveProperty<float>(healthNormalized);

    public IReactiveProperty<float> AttackPower { get; } = new ReactiveProperty<float>(0);

    public HeroSquadMemberState State { get; } = state;
}
