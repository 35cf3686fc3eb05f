namespace Skyline.Ui.Hud.SkillButtons;

/// <summary>A button with a fixed place in the layout, for any of the given skill families.</summary>
/// <param name="AdditionalButton">A second button for the same skill.</param>
public sealed record SkillButtonPrepared(IReadOnlyList<string> SkillFamily, SkillInputView Button, SkillInputView? AdditionalButton = null);
