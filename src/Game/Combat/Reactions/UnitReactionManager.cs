/*
 * Owns one reusable instance of each reaction and plays lists of reaction data as a sequence.
 * TryStart fills the queue and StartNext begins its first entry; from then on status changes drive
 * it, as Success starts the next entry and Failed drops the rest. Reactions that complete inside
 * Begin therefore start their successors in nested calls.
 */
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Combat.Reactions;

/// <inheritdoc cref="IUnitReactionManager"/>
public sealed class UnitReactionManager : IUnitReactionManager
{
    private readonly IUnitReactionsFactory _reactionsFactory;
    private readonly IUnit _unit;
    private readonly Dictionary<Type, IUnitReaction> _builtReactions = [];
    /// <summary>
    /// Holds the same instances as the dictionary, but in build order, which InterruptAll follows.
    /// </summary>
    private readonly List<IUnitReaction> _allReactions = [];
    private readonly Queue<UnitReactionData> _reactionsQueue = [];

    public UnitReactionManager(IUnitReactionsFactory reactionsFactory, IUnit unit)
    {
        _reactionsFactory = reactionsFactory;
        _unit = unit;
        // Building everything up front fixes the order of _allReactions to that of
        // UnitReactionsUtility.
        foreach (var type in UnitReactionsUtility.ReactionTypes)
        {
            GetReaction(type);
        }
    }

    public event Action<IUnitReaction, SkillStatus>? ReactionSwitchState;

    public bool HasActive
    {
        get
        {
            foreach (var reaction in _allReactions)
            {
                if (reaction.Status == SkillStatus.Running)
                {
                    return true;
                }
            }

            return false;
        }
    }

    public IEnumerable<IUnitReaction> ActiveReactions => _allReactions.Where(static reaction => reaction.Status == SkillStatus.Running);

    /// <summary>
    /// Two queued entries of the same type yield the same instance twice.
    /// </summary>
    public IEnumerable<IUnitReaction> StoredSequence => _reactionsQueue.Select(data => GetReaction(data.ReactionType));

    /// <summary>
    /// Looks at running and waiting reactions alike, so a death handler later in the sequence
    /// already counts.
    /// </summary>
    public bool HandlesDeath =>
        ActiveReactions.Any(static reaction => reaction.HasDeathValidator && reaction is not CheckDeathReaction)
        || _reactionsQueue.Any(static data => data.HasDeathValidator && data is not CheckDeathReactionData);

    public void InterruptAll()
    {
        _unit.Movement.StopMove();
        // Must come before the interruptions: WebDisableReaction reports Success while it is being
        // interrupted, and that would start the next queued entry.
        _reactionsQueue.Clear();
        for (var i = 0; i < _allReactions.Count; i++)
        {
            if (_allReactions[i].Status == SkillStatus.Running)
            {
                _allReactions[i].Interrupt();
            }
        }
    }

    /// <summary>
    /// Replaces the waiting entries but does not interrupt reactions that already run. An empty
    /// list just clears the queue.
    /// </summary>
    public void TryStart(IReadOnlyList<UnitReactionData> reactionsData)
    {
        _reactionsQueue.Clear();
        for (var i = 0; i < reactionsData.Count; i++)
        {
            _reactionsQueue.Enqueue(reactionsData[i]);
        }

        StartNext();
    }

    public T GetReaction<T>() where T : class, IUnitReaction => (T)GetReaction(typeof(T));

    /// <summary>
    /// Builds a reaction on first request and subscribes to it once, so later requests return the
    /// same instance without a second subscription. Throws if the factory returns null.
    /// </summary>
    public IUnitReaction GetReaction(Type reactionType)
    {
        if (_builtReactions.TryGetValue(reactionType, out var built))
        {
            return built;
        }

        var reaction = _reactionsFactory.Build(reactionType, _unit)
            ?? throw new InvalidOperationException($"Can't build reaction {reactionType.Name}");
        _builtReactions.Add(reactionType, reaction);
        _allReactions.Add(reaction);
        reaction.SetState += status => OnStatusChanged(reaction, status);
        return reaction;
    }

    /// <summary>The queue advances before other listeners are notified.</summary>
    private void OnStatusChanged(IUnitReaction reaction, SkillStatus status)
    {
        // The next reaction reports Running from within this call, so listeners of
        // ReactionSwitchState hear of it before they hear of this Success.
        if (status == SkillStatus.Success)
        {
            StartNext();
        }
        else if (status == SkillStatus.Failed)
        {
            _reactionsQueue.Clear();
        }

        ReactionSwitchState?.Invoke(reaction, status);
    }

    /// <summary>
    /// The entry leaves the queue before it begins, because Begin may complete at once and call
    /// this method again.
    /// </summary>
    private void StartNext()
    {
        if (!_reactionsQueue.TryDequeue(out var data))
        {
            return;
        }

        if (data.HasDeathValidator)
        {
            // The reaction handles the death from here on.
            _unit.DeathHandler.StopDeathRequest();
        }

        GetReaction(data.ReactionType).Begin(data);
    }
}
