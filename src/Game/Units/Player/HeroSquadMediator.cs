/*
 * Links the current player unit to the squad service. Each spawned player replaces the last one:
 * the old unit's handlers are dropped, then health and attack power of the new one are forwarded
 * to the selected member. Separately, obtained characters are offered to the squad. The squad
 * service must be initialized before health or attack power arrives, as both need its members.
 */
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Features.Heroes;
using Skyline.Units.Creation;
using Skyline.Units.Events;
using Skyline.Utilities;

namespace Skyline.Units.Player;

/// <summary>Syncs the squad with the player unit: health, attack power and newly unlocked heroes.</summary>
public sealed class HeroSquadMediator(
    IHeroesSquadService heroesSquadService, IUnitFactory unitFactory, IPlayerProvider playerProvider, SignalBus gameSignalBus)
    : INeedInitialize, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();
    private IDisposable? _healthListener;
    private IUnit? _currentUnit;

    public void Initialize()
    {
        unitFactory.OnSpawnPlayer += TrySetCurrentPlayer;
        // Picks up a player that spawned before this subscription; null is ignored.
        TrySetCurrentPlayer(unitFactory.Player);
        // Copies the health at death directly, in addition to the regular health listener.
        playerProvider.Subscribe<UnitDeathSignal>(CopyHealth);
        gameSignalBus.Subscribe<CharacterObtainedSignal>(CharacterUpgraded).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        unitFactory.OnSpawnPlayer -= TrySetCurrentPlayer;
        playerProvider.Unsubscribe<UnitDeathSignal>(CopyHealth);
        _subscriptions.Dispose();
        Drop();
    }

    private void TrySetCurrentPlayer(IUnit? unit)
    {
        if (unit is null)
        {
            return;
        }

        // Detaches the previous unit first, otherwise its attack power would still reach the
        // squad.
        Drop();
        _currentUnit = unit;
        _healthListener = unit.State.Health.SubscribeEachFrame(_ => CopyHealth());
        unit.State.OnReceiveAttackPower += heroesSquadService.ReceiveAttackPower;
        unit.State.OnSpendAttackPower += heroesSquadService.SpendAttackPower;
    }

    private void Drop()
    {
        _healthListener?.Dispose();
        if (_currentUnit is not null)
        {
            _currentUnit.State.OnReceiveAttackPower -= heroesSquadService.ReceiveAttackPower;
            _currentUnit.State.OnSpendAttackPower -= heroesSquadService.SpendAttackPower;
        }
    }

    /// <summary>
    /// Needs a current unit, and writes to whichever member is selected at that moment.
    /// </summary>
    private void CopyHealth() => heroesSquadService.SetSelectedMemberHealth(_currentUnit!.State.HealthNormalized);

    private void CharacterUpgraded(CharacterObtainedSignal signal)
    {
        if (signal.CharacterLevel > 0)
        {
            // The response is ignored: a hero already in the squad, a locked one or a full squad
            // leaves the members unchanged.
            heroesSquadService.TryAddMember(signal.CharacterId);
        }
    }
}
