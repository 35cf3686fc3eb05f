namespace Skyline.Ai.Groups;

/// <summary>The order in which groups are offered one token.</summary>
public sealed class BotGroupsPrioritySequence
{
    private readonly List<BotGroupId> _allowedGroups = [];

    public List<BotGroupId> Groups { get; init; } = [];

    /// <summary>Those of <see cref="Groups"/> that have bots.</summary>
    public IReadOnlyList<BotGroupId> AllowedGroups => _allowedGroups;

    public bool HasGroups => _allowedGroups.Count > 0;

    public BotGroupsPrioritySequence Clone() => new() { Groups = [.. Groups] };

    public void SetGroupsWithBots(IReadOnlyList<BotGroupId> groupsWithBots)
    {
        _allowedGroups.Clear();
        _allowedGroups.AddRange(Groups.Where(groupsWithBots.Contains));
    }
}
