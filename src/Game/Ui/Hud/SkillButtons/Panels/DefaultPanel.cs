namespace Skyline.Ui.Hud.SkillButtons.Panels;

/// <summary>Shows only the icon, for a skill without a cooldown.</summary>
public sealed class DefaultPanel : ReloadBase;
