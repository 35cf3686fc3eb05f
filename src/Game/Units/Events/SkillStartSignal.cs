using Skyline.Skills.Framework;

namespace Skyline.Units.Events;

/// <summary>A skill of the unit started.</summary>
public readonly record struct SkillStartSignal(IActiveSkill Skill);
