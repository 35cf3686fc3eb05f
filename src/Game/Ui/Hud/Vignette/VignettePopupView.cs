using System.Collections;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities.Coroutines;

namespace Skyline.Ui.Hud.Vignette;

/// <summary>Runs the vignette's colour along a curve, in game time.</summary>
public sealed class VignettePopupView : PopupViewBase<VignettePopupViewModel>
{
    private readonly CoroutineContainer _blink = new();
    private VignetteBlinkConfig? _config;

    public required Image Image { get; init; }

    /// <summary>Unless the new settings interrupt a running blink, that one goes on with them.</summary>
    public void Blink(VignetteBlinkConfig config)
    {
        _config = config;
        if (!_blink.IsPlaying || config.InterruptPreviousBlink)
        {
            _blink.Start(StartBlink());
        }
    }

    protected override void OnEnabled() => ResetScreen();

    protected override void OnDisposed() => _blink.Stop();

    private void ResetScreen()
    {
        Image.Object.IsActive = _config is { ImageAlwaysActive: true };
        if (_config is not null)
        {
            BlinkLerp(0f);
        }
    }

    private IEnumerator StartBlink()
    {
        do
        {
            Image.Color = _config!.HideColor;
            Image.Object.IsActive = true;
            yield return CoroutineExtention.StartLerp(_config.Duration, BlinkLerp);
            Image.Object.IsActive = _config.ImageAlwaysActive;
        }
        while (_config is { Loop: true, Duration: > 0f });
    }

    private void BlinkLerp(float t) =>
        Image.Color = Color.Lerp(_config!.HideColor, _config.ShowColor, Math.Clamp(_config.Curve.Evaluate(t), 0f, 1f));
}
