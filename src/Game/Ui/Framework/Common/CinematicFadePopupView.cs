/*
 * Fades a popup's element group between opacity 0 and 1 on unscaled time. Show and Hide both go
 * through Fade, which records the requested state and replaces the running sequence with a new
 * AnimateScreen.
 */
using System.Collections;
using Skyline.Engine.Numerics;
using Skyline.Engine.Sequences;
using Skyline.Engine.Windows.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common;

/// <summary>Fades from whatever it shows at the moment; a newer request drops the one before it.</summary>
public sealed class CinematicFadePopupView : PopupViewBase<CinematicFadePopupModel>
{
    private const float SmallestFade = 0.05f;

    private Sequence? _fade;
    private bool _isActive;

    /// <summary>Seconds that a whole fade takes.</summary>
    public float Duration { get; init; } = 0.5f;

    private ElementGroup Group => ViewCanvasGroup ?? throw new InvalidOperationException($"{this} has no group to fade.");

    public override void Show(Action? completeAction) => Fade(true, completeAction);

    public override void Hide(Action? completeAction) => Fade(false, completeAction);

    protected override void OnDisposed() => _fade?.Stop();

    private void Fade(bool isActive, Action? complete)
    {
        // A request for the state already being faded to completes at once, without waiting for
        // that fade.
        if (_isActive == isActive)
        {
            complete?.Invoke();
            return;
        }

        _isActive = isActive;
        // Stopping the old sequence also drops its callback, which runs only at the end of
        // AnimateScreen.
        _fade?.Stop();
        _fade = Runtime.Sequences.Start(AnimateScreen(isActive ? 1f : 0f, complete));
    }

    private IEnumerator AnimateScreen(float target, Action? complete)
    {
        // Starting from the current opacity avoids a jump: a hide that interrupts a show at 0.4
        // fades from 0.4.
        var from = Group.Opacity;
        if (target > 0f || from > 0f)
        {
            Object.IsActive = true;
        }

        if (MathF.Abs(target - from) > SmallestFade)
        {
            for (var time = 0f; time < Duration; time += Runtime.Clock.UnscaledFrameTime)
            {
                Group.Opacity = Maths.Lerp(from, target, time / Duration);
                yield return null;
            }
        }

        // The loop ends before time reaches Duration, so the exact target is set here.
        Group.Opacity = target;
        complete?.Invoke();
    }
}
