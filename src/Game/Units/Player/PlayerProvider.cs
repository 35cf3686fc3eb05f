using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Units.Creation;
using Skyline.Units.Events;

namespace Skyline.Units.Player;

/// <inheritdoc cref="IPlayerProvider"/>
public sealed class PlayerProvider(IUnitFactory unitFactory, SignalBus gameSignalBus) : IPlayerProvider, IInitialize, IDisposable
{
    private readonly ReactiveProperty<int> _health = new(0);
    private IDisposable? _healthListener;

    public event Action<IUnit>? OnSpawnPlayer;

    public IUnit? Player { get; private set; } = unitFactory.Player;

    public IReadOnlyReactiveProperty<int> Health => _health;

    public bool IsPlayerExist => Player is { IsExist: true };

    public void Initialize() => unitFactory.OnSpawnPlayer += SpawnPlayer;

    public void Dispose()
    {
        unitFactory.OnSpawnPlayer -= SpawnPlayer;
        ClearLinks(Player);
    }

    public void Subscribe<TSignal>(Action callback) => gameSignalBus.Subscribe<TSignal>(callback);

    public void Subscribe<TSignal>(Action<TSignal> callback) => gameSignalBus.Subscribe(callback);

    public void Unsubscribe<TSignal>(Action callback) => gameSignalBus.Unsubscribe<TSignal>(callback);

    public void Unsubscribe<TSignal>(Action<TSignal> callback) => gameSignalBus.Unsubscribe(callback);

    private void SpawnPlayer(IUnit unit)
    {
        ClearLinks(Player);
        Player = unit;
        SubscribeOnLinks(unit);
        OnSpawnPlayer?.Invoke(unit);
    }

    private void ClearLinks(IUnit? unit)
    {
        _healthListener?.Dispose();
        if (unit is null)
        {
            return;
        }

        UnsubscribeFromPlayerSignal<TakeDamageSignal>(unit);
        UnsubscribeFromPlayerSignal<StartCounterReactionSignal>(unit);
        UnsubscribeFromPlayerSignal<ActiveSkillLaunchResponseSignal>(unit);
        UnsubscribeFromPlayerSignal<PassiveSkillLaunchResponseSignal>(unit);
        UnsubscribeFromPlayerSignal<HighlightLaunchResponseSignal>(unit);
        UnsubscribeFromPlayerSignal<SkillStartSignal>(unit);
        UnsubscribeFromPlayerSignal<UnitDeathSignal>(unit);
        UnsubscribeFromPlayerSignal<SubtractHealthSignal>(unit);
        UnsubscribeFromPlayerSignal<WebZipStartedSignal>(unit);
        UnsubscribeFromPlayerSignal<CinematicSetStateSignal>(unit);
    }

    private void SubscribeOnLinks(IUnit unit)
    {
        var health = unit.Health.ReactiveHealth;
        _health.Value = health.Value;
        _healthListener = health.SubscribeEachFrame(value => _health.Value = value);

        SubscribeOnPlayerSignal<TakeDamageSignal>(unit);
        SubscribeOnPlayerSignal<StartCounterReactionSignal>(unit);
        SubscribeOnPlayerSignal<ActiveSkillLaunchResponseSignal>(unit);
        SubscribeOnPlayerSignal<PassiveSkillLaunchResponseSignal>(unit);
        SubscribeOnPlayerSignal<HighlightLaunchResponseSignal>(unit);
        SubscribeOnPlayerSignal<SkillStartSignal>(unit);
        SubscribeOnPlayerSignal<UnitDeathSignal>(unit);
        SubscribeOnPlayerSignal<SubtractHealthSignal>(unit);
        SubscribeOnPlayerSignal<WebZipStartedSignal>(unit);
        SubscribeOnPlayerSignal<CinematicSetStateSignal>(unit);
    }

    private void SubscribeOnPlayerSignal<TSignal>(IUnit unit) => unit.Events.Subscribe<TSignal>(RedirectPlayerSignal);

    private void UnsubscribeFromPlayerSignal<TSignal>(IUnit unit) => unit.Events.Unsubscribe<TSignal>(RedirectPlayerSignal);

    private void RedirectPlayerSignal<TSignal>(TSignal signal) => gameSignalBus.Fire(signal);
}
