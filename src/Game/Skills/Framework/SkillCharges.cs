namespace Skyline.Skills.Framework;

/// <summary>What a skill has left, and the maximum that it had before its gadget was taken off, or zero.</summary>
public readonly record struct SkillCharges(float Left, int FormerMax);
