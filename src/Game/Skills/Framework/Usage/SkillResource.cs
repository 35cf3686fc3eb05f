using Skyline.Engine.Ui;

namespace Skyline.Skills.Framework.Usage;

/// <summary>The icon of a skill's button.</summary>
public sealed record SkillResource(SkillModel Model, Sprite Icon);
