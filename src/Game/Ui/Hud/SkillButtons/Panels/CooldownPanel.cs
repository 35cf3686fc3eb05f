using Skyline.Engine.Ui.Elements;
using Skyline.Utilities.Text;

namespace Skyline.Ui.Hud.SkillButtons.Panels;

/// <summary>Shows a cooldown as a shrinking radial fill with the seconds left.</summary>
public sealed class CooldownPanel : ReloadBase
{
    public required Image CooldownImage { get; init; }

    /// <summary>A child of <see cref="CooldownImage"/>, so that both hide together.</summary>
    public required Label CooldownText { get; init; }

    public override bool IsActive
    {
        set => base.IsActive = CooldownImage.Object.IsActive = value;
    }

    public override void SetCooldown(float progress, float duration)
    {
        CooldownImage.Fill = 1f - progress;
        IntegerText.SetText(CooldownText, (int)MathF.Ceiling(duration * (1f - Math.Clamp(progress, 0f, 1f))));
    }
}
