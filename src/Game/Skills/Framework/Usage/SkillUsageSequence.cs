namespace Skyline.Skills.Framework.Usage;

/// <summary>The skills of one family in the order in which they are tried: first those of random groups, then the fixed ones.</summary>
public sealed class SkillUsageSequence
{
    private readonly List<ActiveSkillModel> _order = [];

    public required string SkillFamily { get; init; }

    public List<RandomSkillsSequence> RandomSequence { get; init; } = [];

    public List<ActiveSkillModel> FixedSequence { get; init; } = [];

    /// <summary>Valid until the next reading.</summary>
    public IReadOnlyList<ActiveSkillModel> Sequence
    {
        get
        {
            if (RandomSequence.Count == 0)
            {
                return FixedSequence;
            }

            _order.Clear();
            foreach (var group in RandomSequence)
            {
                _order.AddRange(group.Skills);
            }

            _order.AddRange(FixedSequence);
            return _order;
        }
    }

    /// <summary>Another skill of the same group comes first next time.</summary>
    public void SkillExecuted(ActiveSkillModel model)
    {
        foreach (var group in RandomSequence)
        {
            if (group.Skills.Contains(model))
            {
                group.MoveForward();
                return;
            }
        }
    }
}
