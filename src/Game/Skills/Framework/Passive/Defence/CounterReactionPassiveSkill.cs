using Skyline.Engine.Core;
using Skyline.Units;
using Skyline.Units.Events;

namespace Skyline.Skills.Framework.Passive.Defence;

/// <summary>Decides hit by hit whether a unit may counter, by giving it the attributes that the counter's rule asks for.</summary>
public sealed class CounterReactionPassiveSkill(CounterReactionPassiveSkillModel model, IUnit unit)
    : AbstractPassiveSkill<CounterReactionPassiveSkillModel>(model, unit)
{
    private int _launchesQuantity;
    private int _totalLaunches;
    private int _launchAttemptsCount;
    private double _availableToLaunchTime;
    private double _lastLaunchAttemptTime;

    /// <summary>Seconds until the unit may counter again.</summary>
    public float Cooldown => (float)Math.Max(_availableToLaunchTime - Now, 0d);

    public bool IsReachLaunchesLimit => Model.LaunchesLimit > 0 && _totalLaunches >= Model.LaunchesLimit;

    public bool CanEnableCounterReaction =>
        Cooldown == 0f && !IsReachLaunchesLimit && _launchAttemptsCount >= Model.AttemptsQuantityForLaunch;

    private static double Now => Runtime.Current.Clock.GameTime;

    protected override void EnableOnUnit()
    {
        Unit.Events.Subscribe<StartCounterReactionSignal>(OnCounterStarted);
        Unit.Events.Subscribe<TakeDamageSignal>(OnTakeDamage);
        Unit.State.Attributes.TryApply(Model.InstantAttributes);
    }

    protected override void DisableOnUnit()
    {
        Unit.Events.Unsubscribe<StartCounterReactionSignal>(OnCounterStarted);
        Unit.Events.Unsubscribe<TakeDamageSignal>(OnTakeDamage);
        Unit.State.Attributes.TryRemove(Model.TemporarryAttributes);
        Unit.State.Attributes.TryRemove(Model.InstantAttributes);
    }

    private void OnTakeDamage(TakeDamageSignal signal)
    {
        var damage = signal.Damage;
        var isValid = Model.Priority >= damage.TemporaryData.Priority && Model.ConditionToTrigger.CanRun(Unit, damage.Data.Attributes);
        if (isValid && CanEnableCounterReaction)
        {
            Unit.State.Attributes.TryApply(Model.TemporarryAttributes);
        }
        else
        {
            Unit.State.Attributes.TryRemove(Model.TemporarryAttributes);
        }

        if (isValid)
        {
            CountAttempt();
        }
    }

    private void CountAttempt()
    {
        if (Model.ResetLaunchAttemptsDelay > 0f && Now - _lastLaunchAttemptTime >= Model.ResetLaunchAttemptsDelay)
        {
            _launchAttemptsCount = 0;
        }

        _lastLaunchAttemptTime = Now;
        _launchAttemptsCount++;
    }

    private void OnCounterStarted(StartCounterReactionSignal signal)
    {
        if (signal.ReactionType != Model.ReactionType)
        {
            return;
        }

        _launchAttemptsCount = 0;
        _totalLaunches++;
        if (++_launchesQuantity >= Model.LaunchesForCooldown)
        {
            _launchesQuantity = 0;
            _availableToLaunchTime = Now + Model.Cooldown;
        }
    }
}
