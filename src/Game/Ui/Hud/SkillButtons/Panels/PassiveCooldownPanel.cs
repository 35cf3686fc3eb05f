/*
 * Shows the refill as a fill that grows with progress, and the charge count as text that only
 * SetStartData updates.
 */
using Skyline.Engine.Ui.Elements;
using Skyline.Utilities.Text;

namespace Skyline.Ui.Hud.SkillButtons.Panels;

/// <summary>Shows a passive skill's charges and the refill of the next one.</summary>
public sealed class PassiveCooldownPanel : ReloadBase
{
    public required Image CooldownImage { get; init; }

    public required Label CooldownText { get; init; }

    public override bool IsActive
    {
        set => base.IsActive = CooldownImage.IsEnabled = value;
    }

    public override void SetCooldown(float progress, float duration) => CooldownImage.Fill = progress;

    /// <summary>
    /// Ignores maxCharges and rounds up, so 1.2 charges read as 2.
    /// </summary>
    public override void SetStartData(float currentCharges, float maxCharges) =>
        IntegerText.SetText(CooldownText, (int)MathF.Ceiling(currentCharges));
}
