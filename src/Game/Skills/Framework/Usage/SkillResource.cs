using Skyline.Engine.Windows;

namespace Skyline.Skills.Framework.Usage;

/// <summary>The picture on a skill's button.</summary>
public sealed record SkillResource(ActiveSkillModel Model, Sprite Icon);
