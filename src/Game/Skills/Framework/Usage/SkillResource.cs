using Skyline.Engine.Ui;

namespace Skyline.Skills.Framework.Usage;

/// <summary>The icon of a skill's button.</summary>
/// <param name="CaptionKey">The button's phrase, where the name of the skill family would mislead.</param>
public sealed record SkillResource(SkillModel Model, Sprite Icon, string? CaptionKey = null);
