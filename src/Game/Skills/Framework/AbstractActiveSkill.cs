using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Bodies;
using Skyline.Units.Events;
using Skyline.Units.Stats;
using Skyline.Utilities;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Framework;

/// <summary>
/// Base of active skills: lifetime from use to completion or interruption, charges and targets. A skill overrides <see cref="OnUse"/> to
/// start its <see cref="SkillSequence"/>.
/// </summary>
public abstract partial class AbstractActiveSkill<T> : IActiveSkill
    where T : ActiveSkillModel
{
    private readonly CoroutineContainer _skillSequenceCoroutine = new();

    protected AbstractActiveSkill(IUnit unit, T data, IConfigProviderService configProviderService)
    {
        Unit = unit;
        UnitBody = unit.Body;
        Data = data;
        ConfigProvider = configProviderService;
        StatsStorage.AddFirstModificator(
            new UpdateStatsDecorator(new StatOperationModel(StatsUtility.SKILL_CHARGE_COOLDOWN, data.ChargeCooldown, StatOperation.Plus)));
        StateMachine = new SkillStateMachine(unit);
        TypeName = GetType().Name;
    }

    private event Action<SkillStatus>? OnSetStatus;

    public string Key => Data.SkillKey;

    public string TypeName { get; }

    public string Family => Data.SkillFamily;

    public bool AllowRun => Data.AllowRun;

    public ButtonState UseTrigger => Data.UseButtonTrigger;

    public int BreakPriority => Data.BreakPriority;

    public virtual Vector2 UsageRange => Data.UsageRange;

    public bool IsEnabled
    {
        get;
        set
        {
            if (field && !value)
            {
                _formerMaxCharges = MaxCharges;
            }

            field = value;
        }
    }

    public SkillStatus Status { get; private set; }

    public int UseCount { get; private set; }

    public virtual bool IsUsed => IsRunning;

    public bool CanBeInterrupted { get; protected set; }

    public IUnit Owner => Unit;

    public IConfigProviderService ConfigProvider { get; }

    public ISkillStats StatsStorage { get; } = new SkillStatsStorage();

    protected bool IsRunning => Status == SkillStatus.Running;

    protected T Data { get; }

    protected IUnit Unit { get; }

    protected IUnitBody UnitBody { get; }

    protected SkillStateMachine StateMachine { get; }

    public virtual void Reset()
    {
        if (IsRunning)
        {
            Interrupt();
        }

        SetStatus(SkillStatus.Inactive);
        SetFullCharges();
        StopCharging();
        ReportCharges();
    }

    public void SubscribeOnSetStatus(Action<SkillStatus> callback) => OnSetStatus += callback;

    public void UnSubscribeOnSetStatus(Action<SkillStatus> callback) => OnSetStatus -= callback;

    public virtual bool IsAvailable(string family, ButtonState buttonState) => IsReady(family, buttonState) && TrySearchTargets();

    public void SetParameters(params object[] args) => InitializeParameters(args);

    public void Use(ButtonState buttonState, params object[] args)
    {
        AssertUtils.IsValidArg(!IsRunning, "Status");
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.JustSpawned);
        InitializeParameters(args);
        OnBeforeUse(buttonState);
        TrySearchTargets();
        StopSkillSequence();
        Unit.Animator.HandleAction("UseSkill");
        UseCount++;
        SetStatus(SkillStatus.Running);
        if (!Data.TakeChargeOnComplete)
        {
            TakeCharge();
        }

        if (AllowRun)
        {
            Unit.State.Attributes.TryApply(UnitAttributesUtility.ForceMoving);
        }
        else
        {
            Unit.Movement.StopMove();
        }

        OnUse(buttonState);
        if (Unit.Team == UnitType.Player)
        {
            Unit.Events.Fire(new SkillStartSignal(this));
        }
    }

    public virtual bool TryContinue(ButtonState buttonState) => false;

    public bool TryInterrupt(int priority)
    {
        if (!IsRunning || priority < BreakPriority)
        {
            return false;
        }

        Interrupt();
        return true;
    }

    public virtual void Interrupt()
    {
        if (!IsRunning)
        {
            return;
        }

        LeaveTargetsAndPace();
        StopSkillSequence();
        ChangeStatus(SkillStatus.Failed);
        Unit.State.ResetThreat();
        OnInterrupt();
        Announce(SkillStatus.Failed);
    }

    /// <inheritdoc/>
    public DamageObject ConstructDamage(DamageObject baseDamage)
    {
        var damage = new DamageObject(baseDamage);
        damage.TemporaryData.Inflictor = Unit;
        damage.TemporaryData.Priority = BreakPriority;
        damage.TemporaryData.Skill = this;
        damage.TemporaryData.SkillUse = UseCount;
        return damage;
    }

    /// <summary>Everything that makes the skill available except its targets.</summary>
    protected bool IsReady(string family, ButtonState buttonState) =>
        IsEnabled && !IsRunning && Family == family && CanTriggerUse(buttonState) && HasCharges;

    /// <summary><see cref="ButtonState.None"/> passes, so that game code can use any skill.</summary>
    protected bool CanTriggerUse(ButtonState buttonState) => (buttonState & ~UseTrigger) == ButtonState.None;

    protected virtual void InitializeParameters(object[] args)
    {
    }

    /// <summary>The unit still moves as before here; right afterwards it is stopped.</summary>
    protected virtual void OnBeforeUse(ButtonState buttonState)
    {
    }

    protected abstract void OnUse(ButtonState buttonState);

    protected abstract IEnumerator SkillSequence();

    protected void StartSkillSequence() => RunSkillSequence(SkillSequence());

    protected void RunSkillSequence(IEnumerator routine) => _skillSequenceCoroutine.Start(routine);

    protected virtual void StopSkillSequence() => _skillSequenceCoroutine.Stop();

    /// <summary>Completes the skill; its coroutine calls this last.</summary>
    protected void SkillComplete()
    {
        if (!IsRunning)
        {
            return;
        }

        ChangeStatus(SkillStatus.Success);
        LeaveTargetsAndPace();
        Unit.State.ResetThreat();
        OnSkillComplete();
        StopSkillSequence();
        Announce(SkillStatus.Success);
    }

    protected virtual void OnSkillComplete()
    {
        StateMachine.Exit();
        FinalizeSkill();
    }

    protected virtual void OnInterrupt()
    {
        StateMachine.Interrupt();
        FinalizeSkill();
    }

    /// <summary>Cleans up after either end.</summary>
    protected virtual void FinalizeSkill()
    {
    }

    protected IEnumerator StartTrigger(AnimatorTriggerInfo trigger)
    {
        yield return Wait.Seconds(Unit.Animator.SetTrigger(trigger));
    }

    /// <summary>Lets gravity act until this use ends; a use that follows before the next step must not fall twice as fast.</summary>
    protected void ApplyGravity(Func<bool>? asLongAs = null)
    {
        var use = UseCount;
        Runtime.Current.Tasks.Run(Unit.ApplyGravityUntil(() => IsRunning && use == UseCount && asLongAs?.Invoke() != false), "A skill's fall");
    }

    protected virtual void RegisterAnimatorEvents() => Unit.Animator.RegisterAnimatorEvent(AnimatorEventsListener);

    protected virtual void UnregisterAnimatorEvents() => Unit.Animator.UnregisterAnimatorEvent(AnimatorEventsListener);

    protected virtual void AnimatorEventsListener(string eventName)
    {
    }

    /// <summary>Whoever loses the last health in the middle of a skill dies when the skill ends.</summary>
    protected void TryRequestDeath()
    {
        if (Unit.Health.Normalize <= 0f)
        {
            Unit.DeathHandler.RequestDeath(waitForSkillComplete: false);
        }
    }

    private void LeaveTargetsAndPace()
    {
        UnitUtils.ResetSkinLookDirection(Unit);
        FoundTargets = [];
        if (Data.TakeChargeOnComplete)
        {
            TakeCharge();
        }

        if (AllowRun)
        {
            Unit.State.Attributes.TryRemove(UnitAttributesUtility.ForceMoving);
        }
    }

    protected void SetStatus(SkillStatus status)
    {
        ChangeStatus(status);
        Announce(status);
    }

    private void ChangeStatus(SkillStatus status)
    {
        Status = status;
        if (IsRunning)
        {
            Unit.State.Attributes.TryApply(UnitAttributesUtility.UsingSkill);
        }
        else if (!Unit.CombatManager.ActiveSkills.HasRunningSkill)
        {
            Unit.State.Attributes.TryRemove(UnitAttributesUtility.UsingSkill);
        }
    }

    /// <summary>An end is announced after the clean-up, which would else undo what the next skill or the unit's death sets.</summary>
    private void Announce(SkillStatus status)
    {
        if (status is SkillStatus.Failed or SkillStatus.Success)
        {
            TryRequestDeath();
        }

        OnSetStatus?.Invoke(status);
    }
}
