using System.Collections;
using Skyline.Engine.Sequences;
using Skyline.Engine.Windows.Motion;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Popups;

/// <summary>Covers the screen and, when it is covered, lets the caller go on. A newer request drops the one before it.</summary>
public sealed class FadePopupView : PopupViewBase<FadePopupViewModel>
{
    public const string ShowClip = "Show";
    public const string HideClip = "Hide";

    private float _showDuration;
    private bool _isShowed;

    /// <summary>Has one clip that covers the screen and one that uncovers it.</summary>
    public required ClipPlayer Animator { get; init; }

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
        StopSequences();
        Animator.Play(state ? ShowClip : HideClip);
        _isShowed &= state;
        StartSequence(FinishAfter(state, complete));
    }

    private IEnumerator FinishAfter(bool state, Action? complete)
    {
        if (_showDuration > 0f)
        {
            yield return Wait.Seconds(_showDuration);
        }

        // The caller may open or close the cover again at once, so nothing is changed after it went on.
        _isShowed = state;
        Object.IsActive = state;
        complete?.Invoke();
    }
}
