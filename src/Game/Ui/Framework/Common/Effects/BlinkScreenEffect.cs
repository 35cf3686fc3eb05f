using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;
using Skyline.Utilities.Coroutines;

namespace Skyline.Ui.Framework.Common.Effects;

/// <summary>Flashes a colour over the screen, such as when the hero is hurt.</summary>
public sealed class BlinkScreenEffect : Component
{
    private readonly CoroutineContainer _blinkRoutine = new();

    /// <summary>Covers the screen.</summary>
    public required Graphic BlinkBG { get; init; }

    public Color ShowColor { get; set; } = Color.White;

    public Color HideColor { get; set; } = Color.Clear;

    /// <summary>The blend toward the flash colour over the normalized duration.</summary>
    public required Curve Curve { get; init; }

    public float Duration { get; init; } = 0.5f;

    /// <summary>Whether a new blink restarts a running one instead of being ignored.</summary>
    public bool StopActiveAction { get; init; }

    public bool ImageAlwaysActive { get; init; }

    public bool Loop { get; set; }

    public void Blink()
    {
        if (_blinkRoutine.IsPlaying && !StopActiveAction)
        {
            return;
        }

        BlinkBG.IsEnabled = true;
        BlinkBG.Color = HideColor;
        _blinkRoutine.Start(CoroutineExtention.StartLerp(Duration, BlinkLerp, BlinkFinish));
    }

    public void BlinkLerp(float t) => BlinkBG.Color = Color.Lerp(HideColor, ShowColor, Curve.Evaluate(t));

    public void ResetScreen()
    {
        BlinkLerp(0f);
        BlinkBG.IsEnabled = ImageAlwaysActive;
    }

    protected override void OnEnabled() => ResetScreen();

    protected override void OnDestroyed() => _blinkRoutine.Stop();

    private void BlinkFinish()
    {
        BlinkBG.IsEnabled = ImageAlwaysActive;
        if (Loop)
        {
            Blink();
        }
    }
}
