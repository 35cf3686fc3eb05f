using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>A hero of the squad.</summary>
public interface IHeroSquadMember
{
    bool IsSelected { get; }

    bool HasUltimate { get; }

    CharacterId CharacterId { get; }

    /// <summary>From 0, dead, to 1.</summary>
    IReactiveProperty<float> HealthNormalized { get; }

    IReactiveProperty<float> AttackPower { get; }
}
