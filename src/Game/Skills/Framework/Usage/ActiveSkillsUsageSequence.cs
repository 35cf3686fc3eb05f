namespace Skyline.Skills.Framework.Usage;

/// <summary>In which order a hero tries its skills, and which may follow or cut which.</summary>
public sealed class ActiveSkillsUsageSequence
{
    public List<SkillUsageSequence> SkillsExecutionOrderByFamily { get; init; } = [];

    public List<SkillSequenceRule> SkillRunsAsSequence { get; init; } = [];

    public List<SkillSequenceRule> SkillInterruptors { get; init; } = [];

    public SkillUsageSequence? FindSequence(string familyName) =>
        SkillsExecutionOrderByFamily.Find(sequence => sequence.SkillFamily == familyName);

    public IReadOnlyList<ActiveSkillModel> GetNextSkillsInSequence(string runningSkillKey) => Find(SkillRunsAsSequence, runningSkillKey);

    public IReadOnlyList<ActiveSkillModel> GetSkillsForInterruption(string runningSkillKey) => Find(SkillInterruptors, runningSkillKey);

    private static List<ActiveSkillModel> Find(List<SkillSequenceRule> rules, string runningSkillKey) =>
        rules.Find(rule => rule.Skill.SkillKey == runningSkillKey)?.NextAvailableSkills ?? [];
}
