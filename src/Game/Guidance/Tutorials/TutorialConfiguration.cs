using Skyline.Guidance.Tutorials.Skills;

namespace Skyline.Guidance.Tutorials;

/// <summary>The tutorials of the screens and those of the skills.</summary>
public sealed record TutorialConfiguration(MetaTutorialConfiguration Meta, SkillTutorialConfiguration Skills);
