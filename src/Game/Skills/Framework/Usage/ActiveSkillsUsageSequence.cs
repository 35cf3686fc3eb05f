namespace Skyline.Skills.Framework.Usage;

/// <summary>In which order a hero tries its skills, and which may follow or cut which.</summary>
public sealed class ActiveSkillsUsageSequence
{
    public List<SkillUsageSequence> SkillsExecutionOrderByFamily { get; init; } = [];

    public List<SkillSequenceRule> SkillRunsAsSequence { get; init; } = [];

    public List<SkillSequenceRule> SkillInterruptors { get; init; } = [];

    public SkillUsageSequence? FindSequence(string familyName)
    {
        foreach (var sequence in SkillsExecutionOrderByFamily)
        {
            if (sequence.SkillFamily == familyName)
            {
                return sequence;
            }
        }

        return null;
    }

    public IReadOnlyList<ActiveSkillModel> GetNextSkillsInSequence(string runningSkillKey) => Find(SkillRunsAsSequence, runningSkillKey);

    public IReadOnlyList<ActiveSkillModel> GetSkillsForInterruption(string runningSkillKey) => Find(SkillInterruptors, runningSkillKey);

    /// <summary>Called every frame while a button is held, so it must not allocate.</summary>
    private static IReadOnlyList<ActiveSkillModel> Find(List<SkillSequenceRule> rules, string runningSkillKey)
    {
        foreach (var rule in rules)
        {
            if (rule.Skill.SkillKey == runningSkillKey)
            {
                return rule.NextAvailableSkills;
            }
        }

        return Array.Empty<ActiveSkillModel>();
    }
}
