using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.QuickTimeEvents;

namespace Skyline.Guidance.QuickTimeEvents.Steps;

/// <summary>A button to tap.</summary>
public sealed record QteButtonStepConfiguration : QteButtonConfiguration
{
    /// <summary>Fill gained by one tap.</summary>
    public float OneTapFillAmount { get; init; }
}

/// <summary>Fills with every tap, and drains in between.</summary>
public sealed class QteButtonStep(QteButtonStepConfiguration config, IPopupProvider popupProvider)
    : AbstractQteButtonStep<QteButtonStepConfiguration>(config, popupProvider)
{
    protected override bool IsTapped => true;

    protected override void Attach(QTEButtonViewModel button) => button.Click.AddListener(Tap);

    protected override void Detach(QTEButtonViewModel button) => button.Click.RemoveListener(Tap);

    private void Tap() => FillAmount += Config.OneTapFillAmount;
}
