namespace Skyline.Skills.Framework;

/// <summary>One skill of a preset.</summary>
public sealed record ActiveSkillContainer(ActiveSkillModel SkillModel);
