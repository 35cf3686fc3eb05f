/*
 * Shows how full an ultimate is and plays a flare while it is ready. SetFillProgress only changes
 * the fill and its colour; readiness comes through SetAnimationActive, called directly or by
 * IsVisible. The state is kept in _isReady, so that OnEnabled can start the flare again after
 * OnDisabled has stopped it.
 */
using System.Collections;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Elements;
using Skyline.Utilities.Coroutines;

namespace Skyline.Ui.Hud.SkillButtons.Panels;

/// <summary>Shows an ultimate's charge as a fill that changes colour, and flares up when it is full.</summary>
public sealed class UltimatePanel : ReloadBase
{
    public const string ActivateAnimationClip = "Activate";
    public const string ActiveAnimationClip = "Active";

    private readonly CoroutineContainer _coroutineContainer = new();
    private bool _isReady;

    /// <summary>Has a clip for the moment the ultimate becomes ready, and a looping one for while it is.</summary>
    public required UiAnimator ActiveAnimation { get; init; }

    public required Image BackgroundImage { get; init; }

    public required Image FlameImage { get; init; }

    public required Image ActiveImage { get; init; }

    public required Image FillProgress { get; init; }

    public required Color FillColorStart { get; init; }

    public required Color FillColorEnd { get; init; }

    public required Sprite ActiveUltimateSprite { get; init; }

    public required Sprite NonActiveUltimateSprite { get; init; }

    public bool IsVisible
    {
        set
        {
            Object.IsActive = value;
            // The fill is read at this moment, so set the progress before showing the panel; a
            // later SetFillProgress does not start the flare.
            SetAnimationActive(value && FillProgress.Fill >= 1f);
        }
    }

    public override void SetAnimationActive(bool isActive)
    {
        _isReady = isActive;
        Animate();
        BackgroundImage.Sprite = isActive ? ActiveUltimateSprite : NonActiveUltimateSprite;
        FlameImage.Object.IsActive = ActiveImage.Object.IsActive = isActive;
    }

    public override void SetFillProgress(float progress)
    {
        // Only the colour's share is clamped here: a progress of 1.2 gives FillColorEnd, while
        // Fill receives 1.2.
        FillProgress.Color = Color.Lerp(FillColorStart, FillColorEnd, Math.Clamp(progress, 0f, 1f));
        FillProgress.Fill = progress;
    }

    protected override void OnEnabled() => Animate();

    protected override void OnDisabled() => StopAnimation();

    /// <summary>Not on a hidden button, which may be gone before the animation ends.</summary>
    private void Animate()
    {
        if (_isReady && IsRunning)
        {
            _coroutineContainer.Start(Activate());
        }
        else
        {
            StopAnimation();
        }
    }

    private IEnumerator Activate()
    {
        ActiveAnimation.Play(ActivateAnimationClip);
        // Waits for the opening clip's own length, so the looping clip starts when the opening one
        // ends.
        yield return Wait.Seconds(ActiveAnimation.Find(ActivateAnimationClip).Length);
        ActiveAnimation.Play(ActiveAnimationClip);
    }

    private void StopAnimation()
    {
        // The coroutine goes first, or it could still start the looping clip after its wait.
        // Rewinding and sampling then put the clip's first pose on the elements, so they do not
        // stay frozen in the middle of the flare.
        _coroutineContainer.Stop();
        ActiveAnimation.Rewind();
        ActiveAnimation.Sample();
        ActiveAnimation.Stop();
    }
}
