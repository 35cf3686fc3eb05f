namespace Skyline.Ui.Hud.SkillButtons;

/// <summary>How a skill button shows its skill's readiness.</summary>
public enum SkillCooldownType
{
    None = 0,
    Cooldown = 1,
    Charges = 2,
    Ultimate = 3,
    PassiveCooldown = 4,
}
