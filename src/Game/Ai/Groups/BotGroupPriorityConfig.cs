using System.Diagnostics.CodeAnalysis;

namespace Skyline.Ai.Groups;

/// <inheritdoc cref="IBotGroupPriorityConfig"/>
public sealed class BotGroupPriorityConfig : IBotGroupPriorityConfig
{
    private readonly List<BotGroupsPrioritySequence> _availableSequences = [];

    /// <summary>Used from last to first. The cycle waits at a sequence until one of its groups takes a token.</summary>
    public List<BotGroupsPrioritySequence> Sequences { get; init; } = [];

    public bool TryGetPrioritySequence(int attackNumber, [NotNullWhen(true)] out BotGroupsPrioritySequence? sequence)
    {
        sequence = _availableSequences.Count > 0 ? _availableSequences[attackNumber % _availableSequences.Count] : null;
        return sequence is not null;
    }

    public void SetGroupsWithBots(IReadOnlyList<BotGroupId> groupsWithBots)
    {
        _availableSequences.Clear();
        foreach (var sequence in Sequences)
        {
            sequence.SetGroupsWithBots(groupsWithBots);
            if (sequence.HasGroups)
            {
                _availableSequences.Insert(0, sequence);
            }
        }
    }

    public IBotGroupPriorityConfig Clone() =>
        new BotGroupPriorityConfig { Sequences = Sequences.ConvertAll(static sequence => sequence.Clone()) };
}
