using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Ui.Clips;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Popups;

/// <summary>Covers the screen, then invokes the callback. A newer request replaces the previous one.</summary>
public sealed class FadePopupView : PopupViewBase<FadePopupViewModel>
{
    public const string ShowClip = "Show";
    public const string HideClip = "Hide";

    private float _showDuration;
    private bool _isShowed;

    /// <summary>Has one clip that covers the screen and one that uncovers it.</summary>
    public required UiAnimator Animator { get; init; }

    /// <summary>Whether it covers the screen or is about to.</summary>
    public bool IsCovering { get; private set; }

    public override void Show(Action? completeAction)
    {
        if (_isShowed)
        {
            completeAction?.Invoke();
            return;
        }

        Object.IsActive = true;
        SetShowState(true, completeAction);
    }

    public override void Hide(Action? completeAction)
    {
        if (_isShowed)
        {
            SetShowState(false, completeAction);
        }
        else
        {
            completeAction?.Invoke();
        }
    }

    protected override void OnBind() => _showDuration = Animator.Find(ShowClip).Length;

    private void SetShowState(bool state, Action? complete)
    {
        StopAllCoroutines();
        IsCovering = state;

        // A mission may begin with a popup that pauses the game, which must not stay hidden behind the cover.
        Animator.IsUnscaled = !state;
        Animator.Play(state ? ShowClip : HideClip);
        _isShowed &= state;
        StartCoroutine(FinishAfter(state, complete));
    }

    private IEnumerator FinishAfter(bool state, Action? complete)
    {
        if (_showDuration > 0f)
        {
            yield return state ? Wait.Seconds(_showDuration) : Wait.RealSeconds(_showDuration);
        }

        // The callback may show or hide the fade again immediately, so no state is changed after it.
        _isShowed = state;
        Object.IsActive = state;
        complete?.Invoke();
    }
}
