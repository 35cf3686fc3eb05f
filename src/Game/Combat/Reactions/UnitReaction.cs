using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Utilities.Coroutines;

namespace Skyline.Combat.Reactions;

/// <summary>Base of the reactions, which get services from the container; an instance is reused, with new data for each run.</summary>
public abstract class UnitReaction<T>(IUnit unit) : IUnitReaction where T : UnitReactionData
{
    private T? _reactionData;
    private SkillStatus _status;
    private int _run;

    public event Action<SkillStatus>? SetState;

    public SkillStatus Status
    {
        get => _status;
        private set
        {
            if (_status != value)
            {
                _status = value;
                SetState?.Invoke(value);
            }
        }
    }

    public bool HasDeathValidator => _reactionData is { HasDeathValidator: true };

    protected IUnit Unit { get; } = unit;

    /// <summary>Holds the main coroutine, which keeps running while the unit's object is disabled.</summary>
    protected ICoroutineContainer CoroutineContainer { get; } = new CoroutineContainer();

    /// <summary>The data of the current or last run.</summary>
    protected T Data => _reactionData ?? throw new InvalidOperationException($"{GetType().Name} has never run.");

    /// <summary>Listeners to the start or to the new attributes may interrupt or restart this run before it gets going.</summary>
    public void Begin(UnitReactionData reactionData)
    {
        Interrupt();
        var run = ++_run;
        _reactionData = (T)reactionData;
        StopRoutine();
        PreStart();
        Status = SkillStatus.Running;
        if (IsOn(run))
        {
            Unit.State.Attributes.TryApply(Data.TemporaryAttributes);
        }

        if (IsOn(run))
        {
            Start();
        }
    }

    public void Interrupt()
    {
        if (Status != SkillStatus.Running)
        {
            return;
        }

        var run = _run;
        StopRoutine();
        UnitUtils.ResetSkinLookDirection(Unit);
        Unit.State.Attributes.TryRemove(Data.TemporaryAttributes);
        if (run == _run)
        {
            OnInterrupt();
        }

        if (run == _run)
        {
            Status = SkillStatus.Failed;
        }
    }

    public void HideProcess() => Status = SkillStatus.Inactive;

    public override string ToString() => $"Reaction: {GetType().Name} State: {Status}";

    /// <summary>
    /// Finishes the run. Follow-up reactions start before listeners are notified; a run that a listener starts meanwhile is left alone.
    /// </summary>
    protected void Complete()
    {
        if (Status != SkillStatus.Running)
        {
            return;
        }

        var run = _run;
        OnComplete();
        if (run == _run)
        {
            Unit.State.Attributes.TryRemove(Data.TemporaryAttributes);
        }

        if (run == _run)
        {
            StopRoutine();
            Status = SkillStatus.Success;
        }
    }

    /// <summary>Lets gravity act until this run ends; a run that replaces it in the same frame must not fall twice as fast.</summary>
    protected void ApplyGravity()
    {
        var run = _run;
        _ = Unit.ApplyGravityUntil(() => Unit.IsExist && IsOn(run));
    }

    protected virtual void StopRoutine() => CoroutineContainer.Stop();

    protected virtual void PreStart()
    {
    }

    protected abstract void Start();

    protected virtual void OnComplete()
    {
    }

    protected virtual void OnInterrupt()
    {
    }

    private bool IsOn(int run) => run == _run && Status == SkillStatus.Running;
}
