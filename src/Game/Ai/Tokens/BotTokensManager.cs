/*
 * Shares a fixed number of attack tokens for one target among groups of bots. The constructor
 * makes the pool and the configured groups; RegisterBot and RemoveBot then keep the priority
 * informed of which groups have bots. Tick asks the priority for a sequence of groups and steps
 * them in order until one hands out a token, which raises TotalAttacks, the number the next
 * sequence is chosen by.
 */
using Skyline.Ai.Brains;
using Skyline.Ai.Groups;
using Skyline.Units;

namespace Skyline.Ai.Tokens;

/// <inheritdoc cref="IBotTokensManager"/>
public sealed class BotTokensManager : IBotTokensManager
{
    private readonly IBotsBrainConfig _config;
    private readonly IBotGroupFactory _groupFactory;
    private readonly OrderedDictionary<BotGroupId, IBotGroup> _groups = [];
    private readonly List<BotGroupId> _groupsWithBots = [];
    private readonly AttackTokenPool _tokenPool;
    private readonly IBotGroupPriorityConfig _priority;

    public BotTokensManager(IBotsBrainConfig config, IBotGroupFactory groupFactory, IUnit? target)
    {
        _config = config;
        _groupFactory = groupFactory;
        // Id is already set here, because property initializers run before the constructor body.
        _tokenPool = new AttackTokenPool(config.TokensLimit, Id);
        // A clone, because this manager's own groups are set on it later and do not belong in the
        // configuration.
        _priority = config.Priority.Clone();
        Target = target;
        foreach (var groupConfig in config.GroupConfigs)
        {
            GetOrCreateGroup(groupConfig.GroupId).SetConfig(groupConfig);
        }
    }

    public TokenManagerId Id { get; } = new(Guid.NewGuid().ToString());

    public int TotalAttacks { get; private set; }

    public IUnit? Target { get; private set; }

    public void SetTarget(IUnit? target) => Target = target;

    public bool TryReturnToken(IAttackToken token)
    {
        if (token.ManagerId != Id)
        {
            return false;
        }

        // Groups are never removed from _groups, even when empty, so the group that a bot was
        // registered in is still found here.
        _groups[token.GroupId!].TakeBackToken(token);
        return true;
    }

    public void ForceTakeBackTokens()
    {
        foreach (var group in _groups.Values)
        {
            group.ForceTakeBackTokens();
        }
    }

    public void RegisterBot(IBot bot)
    {
        GetOrCreateGroup(bot.GroupId).RegisterBot(bot);
        UpdateGroupsWithBots();
    }

    public void RemoveBot(IBot bot)
    {
        _groups.GetValueOrDefault(bot.GroupId)?.RemoveBot(bot);
        UpdateGroupsWithBots();
    }

    public void Tick()
    {
        if (!_priority.TryGetPrioritySequence(TotalAttacks, out var sequence))
        {
            return;
        }

        // Counted before any group is stepped: with a limit of 3 and two tokens out, 1 is left,
        // and a token taken back during this tick counts only from the next one.
        var available = _config.TokensLimit;
        foreach (var group in _groups.Values)
        {
            available -= group.SentToBotTokens;
        }

        for (var i = 0; i < sequence.AllowedGroups.Count; i++)
        {
            // The budget is at most one token. With none left the group is stepped all the same,
            // so it can still take back and transfer tokens.
            if (StepGroup(_groups[sequence.AllowedGroups[i]], Math.Min(available, 1)))
            {
                TotalAttacks++;
                return;
            }
        }
    }

    private bool StepGroup(IBotGroup group, int budget)
    {
        // Spent tokens come back before the available bots are cached, so a bot just freed of its
        // token can be considered again. Transfer comes before distribution and does not count as
        // an attack; only distribution demands a living target.
        group.TakeBackTokens(Id);
        group.CacheAvailableBots(Target);
        group.TryTransferToken(Target, Id);
        return Target is { State.Health.Value: > 0 } && group.TryDistributeTokens(budget);
    }

    /// <summary>A group without a configuration may hold no tokens.</summary>
    private IBotGroup GetOrCreateGroup(BotGroupId id)
    {
        if (!_groups.TryGetValue(id, out var group))
        {
            _groups.Add(id, group = _groupFactory.Create(new BotGroupConfig { GroupId = id }, _tokenPool));
        }

        return group;
    }

    private void UpdateGroupsWithBots()
    {
        _groupsWithBots.Clear();
        foreach (var (id, group) in _groups)
        {
            if (!group.IsEmpty)
            {
                _groupsWithBots.Add(id);
            }
        }

        _priority.SetGroupsWithBots(_groupsWithBots);
    }
}
