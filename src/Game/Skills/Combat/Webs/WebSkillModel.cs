using Skyline.Skills.Framework;

namespace Skyline.Skills.Combat.Webs;

/// <summary>Base of the web skills' models.</summary>
public abstract class WebSkillModel : ActiveSkillModel;
