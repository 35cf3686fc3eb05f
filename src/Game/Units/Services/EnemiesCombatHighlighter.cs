using Skyline.Ai;
using Skyline.Combat.Damage;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Missions.Flow;

namespace Skyline.Units.Services;

/// <inheritdoc cref="IEnemiesCombatHighlighter"/>
public sealed class EnemiesCombatHighlighter(SignalBus signalBus, IGameSettingsConfiguration gameSettingsConfiguration)
    : IEnemiesCombatHighlighter, ITick
{
    private readonly DisposableGroup _subscriptions = new();
    private float _currentTimeout;
    private bool _isTimeoutInProgress;
    private IUnit? _lastDamageHandler;

    public void Enable()
    {
        _currentTimeout = gameSettingsConfiguration.LastPunchTime;
        // A mission may start while another runs; unsubscribing first avoids a double subscription.
        _subscriptions.Dispose();
        signalBus.Subscribe<SubtractUnitHealthSignal>(RestartTimeout).AddTo(_subscriptions);
    }

    public void Disable()
    {
        _subscriptions.Dispose();
        _isTimeoutInProgress = false;
    }

    public void Tick()
    {
        if (!_isTimeoutInProgress)
        {
            return;
        }

        _currentTimeout -= Runtime.Current.Clock.FrameTime;
        if (_currentTimeout > 0f)
        {
            return;
        }

        _isTimeoutInProgress = false;
        if (_lastDamageHandler is { IsExist: true, Team: UnitType.Enemy } enemy
            && enemy.Body.Transform?.Get<EnemyController>()?.EnemyGroup is { } group)
        {
            signalBus.Fire(new ActivateEnemyGroupIndicatorsSignal(group));
        }
    }

    private void RestartTimeout(SubtractUnitHealthSignal signal)
    {
        if (signal.Sender is not { IsExist: true, Team: UnitType.Player })
        {
            return;
        }

        _lastDamageHandler = signal.Unit;
        _currentTimeout = gameSettingsConfiguration.LastPunchTime;
        _isTimeoutInProgress = true;
    }
}
