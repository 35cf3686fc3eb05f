using System.Collections;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities.Coroutines;

namespace Skyline.Ui.Framework.Common.Popups;

/// <summary>Fades from whatever it shows at the moment; a newer request drops the one before it.</summary>
public sealed class CinematicFadePopupView : PopupViewBase<CinematicFadePopupModel>
{
    private const float SmallestFade = 0.05f;

    private readonly CoroutineContainer _container = new();
    private bool _isActive;

    /// <summary>Seconds that a whole fade takes.</summary>
    public float Duration { get; init; } = 0.5f;

    /// <summary>Whether the loading screen or a wipe hides the game, which would show if it went before a whole fade is over.</summary>
    private bool IsCovered => Object.Parent is { } popups && popups.Children.Any(
        static popup => popup.IsActive && (popup.Get<LoadingPopupView>() is not null || popup.Get<FadePopupView>() is not null));

    private ElementGroup Group => ViewCanvasGroup ?? throw new InvalidOperationException($"{this} has no group to fade.");

    public override void Show(Action? completeAction) => Fade(true, completeAction);

    public override void Hide(Action? completeAction) => Fade(false, completeAction);

    protected override void OnDisposed() => _container.Stop();

    private void Fade(bool isActive, Action? complete)
    {
        if (_isActive == isActive)
        {
            complete?.Invoke();
            return;
        }

        _isActive = isActive;
        _container.Start(AnimateScreen(isActive ? 1f : 0f, complete));
    }

    private IEnumerator AnimateScreen(float target, Action? complete)
    {
        if (target > 0f && IsCovered)
        {
            Group.Opacity = target;
        }

        var from = Group.Opacity;
        if (target > 0f || from > 0f)
        {
            Object.IsActive = true;
        }

        if (MathF.Abs(target - from) > SmallestFade)
        {
            yield return CoroutineExtention.StartLerp(
                Duration, t => Group.Opacity = Maths.Lerp(from, target, t), useRealtime: true);
        }

        Group.Opacity = target;
        complete?.Invoke();
    }
}
