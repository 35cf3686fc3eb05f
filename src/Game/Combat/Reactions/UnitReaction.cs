using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Utilities.Sequences;

namespace Skyline.Combat.Reactions;

/// <summary>What all reactions share: one run after another, each with its own data.</summary>
public abstract class UnitReaction<T>(IUnit unit) : IUnitReaction where T : UnitReactionData
{
    private T? _reactionData;
    private SkillStatus _status;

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

    /// <summary>Holds the reaction's main sequence, which goes on while the unit's object is switched off.</summary>
    protected ICoroutineContainer CoroutineContainer { get; } = new CoroutineContainer();

    /// <summary>The data of the present or last run.</summary>
    protected T Data => _reactionData ?? throw new InvalidOperationException($"{GetType().Name} has never run.");

    public void Begin(UnitReactionData reactionData)
    {
        if (Status == SkillStatus.Running)
        {
            Interrupt();
        }

        _reactionData = (T)reactionData;
        StopRoutine();
        PreStart();
        Status = SkillStatus.Running;
        Unit.State.Attributes.TryApply(Data.TemporaryAttributes);
        Start();
    }

    public void Interrupt()
    {
        StopRoutine();
        UnitUtils.ResetSkinLookDirection(Unit);
        Unit.State.Attributes.TryRemove(Data.TemporaryAttributes);
        OnInterrupt();
        Status = SkillStatus.Failed;
    }

    public override string ToString() => $"Reaction: {GetType().Name} State: {Status}";

    /// <summary>The reaction has run its course. What follows up starts before anybody hears of the success.</summary>
    protected void Complete()
    {
        OnComplete();
        Unit.State.Attributes.TryRemove(Data.TemporaryAttributes);
        StopRoutine();
        Status = SkillStatus.Success;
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
}
