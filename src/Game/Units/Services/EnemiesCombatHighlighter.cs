using Skyline.Ai;
using Skyline.Combat.Damage;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Missions.Flow;

namespace Skyline.Units.Services;

/// <inheritdoc cref="IEnemiesCombatHighlighter"/>
public sealed class EnemiesCombatHighlighter(SignalBus signalBus, IGameSettingsConfiguration gameSettingsConfiguration)
    : IEnemiesCombatHighlighter, ITick
{
    private float _currentTimeout;
    private bool _isTimeoutInProgress;
    private IUnit? _lastDamageHandler;

    public void Enable()
    {
        _currentTimeout = gameSettingsConfiguration.LastPunchTime;
        // A mission may start while another runs; unsubscribing first avoids a double subscription.
        signalBus.Unsubscribe<SubtractUnitHealthSignal>(RestartTimeout);
        signalBus.Subscribe<SubtractUnitHealthSignal>(RestartTimeout);
    }

    public void Disable()
    {
        signalBus.Unsubscribe<SubtractUnitHealthSignal>(RestartTimeout);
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
