/*
 * Draws charges that may be fractional: the fill shows the share of all charges, the rings show
 * the missing ones, and the label shows the whole ones. SetStartData takes a number of charges and
 * SetCharges a share, and both end in ShowCharges. That passes the missing amount to
 * ChangeChargeCount, which punches the label when its whole part changes.
 */
using System.Numerics;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Ui.Elements;
using Skyline.Utilities.Text;

namespace Skyline.Ui.Hud.SkillButtons.Panels;

/// <summary>Shows charges as a segmented ring and a count.</summary>
public sealed class ChargePanel : ReloadBase
{
    private const float PunchDuration = 0.25f;

    private TweenSequence? _punch;
    /// <summary>
    /// Starts at -1, which no real count equals, so the first update punches too.
    /// </summary>
    private int _missingCharges = -1;

    public required Image ChargeCooldown { get; init; }

    public required SegmentedRing ChargesBarMain { get; init; }

    public required SegmentedRing ChargesBarBg { get; init; }

    public required Label ChargeCount { get; init; }

    public override bool IsActive
    {
        set => base.IsActive = ChargeCooldown.Object.IsActive = value;
    }

    public override void SetStartData(float currentCharges, float maxCharges)
    {
        ChargeCooldown.Fill = currentCharges / maxCharges;
        ShowCharges(currentCharges, maxCharges);
    }

    public override void SetCharges(float progress, float maxCharges)
    {
        ChargeCooldown.Fill = progress;
        // Turns the share back into charges: 0.5 of 3 is 1.5, so 1.5 segments are removed and the
        // label reads 1.
        ShowCharges(Math.Clamp(progress, 0f, 1f) * maxCharges, maxCharges);
    }

    private void ShowCharges(float charges, float maxCharges)
    {
        ChargesBarMain.SegmentCount = ChargesBarBg.SegmentCount = (int)maxCharges;
        ChangeChargeCount(maxCharges - charges);
        ChargeCount.IsEnabled = (int)maxCharges > 1;
        IntegerText.SetText(ChargeCount, (int)charges);
    }

    private void ChangeChargeCount(float missing)
    {
        ChargesBarMain.RemovedSegments = missing;
        // Compares whole parts, so going from 1.5 to 1.2 missing does not punch, but 1.0 to 0.9
        // does.
        if ((int)missing != _missingCharges)
        {
            _missingCharges = (int)missing;
            PunchCount();
        }
    }

    private void PunchCount()
    {
        var count = ChargeCount.Object;
        _punch?.Rewind();
        _punch = new TweenSequence { Owner = this }
            .Append(Tween.Punch(() => count.LocalScale, scale => count.LocalScale = scale, Vector3.One, PunchDuration))
            .Play();
    }
}
