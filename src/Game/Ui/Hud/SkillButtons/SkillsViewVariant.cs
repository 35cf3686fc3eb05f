namespace Skyline.Ui.Hud.SkillButtons;

/// <summary>A named layout of the skill buttons.</summary>
public sealed record SkillsViewVariant(SkillsViewVariantName Name, InputPopupSkillsViewVariant View);

/// <summary>The label of a skill button layout.</summary>
public enum SkillsViewVariantName
{
    Old = 0,
    New = 1,
    Orvessa = 2,
    LargeButtons = 3,
}
