using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.QuickTimeEvents;

namespace Skyline.Guidance.QuickTimeEvents.Steps;

/// <summary>A button to hold. Without a positive duration it has no time limit.</summary>
public sealed record QteHoldButtonStepConfiguration : QteButtonConfiguration
{
    /// <summary>Fill gained in a real second of holding.</summary>
    public float IncreaseSpeed { get; init; }

    /// <summary>A full button doesn't end the step.</summary>
    public bool IgnoreComplete { get; init; }
}

/// <summary>Fills while its button is held, and drains otherwise.</summary>
public sealed class QteHoldButtonStep(QteHoldButtonStepConfiguration config, IPopupProvider popupProvider)
    : AbstractQteButtonStep<QteHoldButtonStepConfiguration>(config, popupProvider)
{
    private bool _isButtonHold;

    protected override bool IsTapped => false;

    protected override bool EndsWhenFull => !Config.IgnoreComplete;

    protected override bool HasTimeLimit => Config.MaxDuration > 0f;

    protected override float FillSpeed => _isButtonHold ? Config.IncreaseSpeed : base.FillSpeed;

    protected override void Attach(QTEButtonViewModel button) => button.SetButtonState.AddListener(SetButtonState);

    protected override void Detach(QTEButtonViewModel button) => button.SetButtonState.RemoveListener(SetButtonState);

    private void SetButtonState(QTEButtonState state) => _isButtonHold = state == QTEButtonState.Hold;
}
