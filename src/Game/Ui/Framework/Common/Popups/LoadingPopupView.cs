/*
 * Draws the loading screen and animates its bar. Sprites and offsets arrive through the property
 * setters, which the view model's bindings find by name, while progress arrives through a listener
 * added in OnBind and removed in OnDisposed. Show lays out the splash before the window becomes
 * active, and OnFrame repeats that when the screen size differs from the one kept in _screen. The
 * bar's coroutines run in _container, so OnDisposed has to stop them there.
 */
using System.Collections;
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities.Coroutines;

namespace Skyline.Ui.Framework.Common.Popups;

/// <summary>Shows the splash, the logos and the loading progress.</summary>
public sealed class LoadingPopupView : PopupViewBase<LoadingPopupViewModel>
{
    /// <summary>
    /// Width divided by height, 16 / 9.
    /// </summary>
    private const float SplashAspect = 1.7777778f;
    private const float ProgressDuration = 0.1f;

    private readonly CoroutineContainer _container = new();
    private Vector2 _screen;

    public required Element LogoRoot { get; init; }

    public required Element ProgressBarRoot { get; init; }

    public required Image Splash { get; init; }

    public required Image Logo { get; init; }

    public required Image AdditionalLogo { get; init; }

    public required Slider ProgressBar { get; init; }

    public Sprite? SplashImage
    {
        set => Splash.Sprite = value;
    }

    public Sprite? LogoImage
    {
        set => Logo.Sprite = value;
    }

    public Sprite? AdditionalLogoImage
    {
        set
        {
            // Without a sprite the whole object is switched off, so no empty image is left on the
            // screen.
            AdditionalLogo.Object.IsActive = value is not null;
            AdditionalLogo.Sprite = value;
        }
    }

    public Vector2 LogoOffset
    {
        // Added to the current position, so each assignment shifts the logo further instead of
        // replacing the last offset.
        set => LogoRoot.AnchoredPosition += value;
    }

    public Vector2 ProgressBarOffset
    {
        set => ProgressBarRoot.AnchoredPosition += value;
    }

    public Vector2 AdditionalLogoOffset
    {
        set => AdditionalLogo.Element.AnchoredPosition += value;
    }

    public Vector2 AdditionalLogoSize
    {
        set => AdditionalLogo.Element.SizeDelta = value;
    }

    public override void Show(Action? completeAction)
    {
        LayOutSplash();
        Object.IsActive = true;
        completeAction?.Invoke();
    }

    public override void Hide(Action? completeAction)
    {
        Object.IsActive = false;
        completeAction?.Invoke();
    }

    protected override void OnBind() => ViewModel.UpdateProgress.AddListener(OnUpdateProgress);

    /// <summary>The OS window gets its size on the first frame and may be resized while loading.</summary>
    protected override void OnFrame()
    {
        if (Runtime.Ui.ScreenSize != _screen)
        {
            LayOutSplash();
        }
    }

    protected override void OnDisposed()
    {
        ViewModel?.UpdateProgress.RemoveListener(OnUpdateProgress);
        _container.Stop();
    }

    /// <summary>The splash fills the screen and keeps its aspect ratio.</summary>
    private void LayOutSplash()
    {
        _screen = Runtime.Ui.ScreenSize;
        var canvas = Object.GetInParents<Canvas>()!;
        // The game's first window is shown before its first frame.
        canvas.LayoutNow();
        var splash = Splash.Element;
        // A 2400 x 1080 screen has a ratio of 2.22 and counts as wide: the splash spans the width,
        // and a canvas 2400 wide gives it a height of 1350. At 1080 x 1920 the ratio is 0.56, so
        // it spans the height, and a canvas 1920 high gives it a width of 3413. What exceeds the
        // screen is cut off evenly by its edges.
        var isWide = _screen.X / _screen.Y >= SplashAspect;
        (splash.AnchorMin, splash.AnchorMax) = isWide ? (AnchorPoint.Left, AnchorPoint.Right) : (AnchorPoint.Bottom, AnchorPoint.Top);
        splash.SizeDelta = isWide ? new Vector2(0f, canvas.Size.X / SplashAspect) : new Vector2(canvas.Size.Y * SplashAspect, 0f);
    }

    /// <summary>Progress is also reported while the window is hidden, so the bar is animated by a separate coroutine runner.</summary>
    private void OnUpdateProgress(float value, float delayBefore, float delayAfter) =>
        _container.Start(ShowProgress(value, delayBefore, delayAfter));

    private IEnumerator ShowProgress(float target, float delayBefore, float delayAfter)
    {
        yield return Wait.Seconds(delayBefore);
        // Read after the wait, so the move starts from wherever the bar stands by then.
        var from = ProgressBar.Value;
        var start = Runtime.Clock.GameTime;
        while (Runtime.Clock.GameTime < start + ProgressDuration)
        {
            // Going from 0.2 to 0.6, the fraction after 0.05 seconds is 0.5 and the bar stands at
            // 0.4.
            ProgressBar.Value = Maths.Lerp(from, target, (float)(Runtime.Clock.GameTime - start) / ProgressDuration);
            yield return null;
        }

        // The loop's last frame usually falls short of the full duration, so the exact target is
        // set here.
        ProgressBar.Value = target;
        yield return Wait.Seconds(delayAfter);
    }
}
