using Skyline.Engine.Core.Reactive;
using Skyline.Units.Events;

namespace Skyline.Units.Player;

/// <summary>The unit that the player controls. Subscriptions made here follow the player from hero to hero.</summary>
public interface IPlayerProvider : IUnitEventBusObservable
{
    event Action<IUnit>? OnSpawnPlayer;

    /// <summary>May be destroyed; see <see cref="IsPlayerExist"/>.</summary>
    IUnit? Player { get; }

    IReadOnlyReactiveProperty<int> Health { get; }

    bool IsPlayerExist { get; }
}
