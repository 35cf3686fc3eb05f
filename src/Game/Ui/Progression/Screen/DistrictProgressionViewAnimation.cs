/*
 * Animates the progression screen's overlay, body and background. PlayOpen and PlaySwitch share
 * CoverAndReveal, which fades the overlay in, runs the caller's middle step under it and then
 * brings the body in. PlayBackground runs alone or from that middle step. Settle restores
 * opacities and the body's shift after a cut, but leaves the background's scale to its own
 * sequence.
 */
using System.Numerics;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;
using Skyline.Utilities.Tweens;

namespace Skyline.Ui.Progression.Screen;

/// <summary>Covers the screen while it is rebuilt and then brings its body in, in real time.</summary>
public sealed class DistrictProgressionViewAnimation : Component
{
    private const float OverlayTime = 0.25f;
    private const float BodyDrop = 25f;
    private const float BgAnimationDuration = 2f;
    private static readonly Vector3 BgStartScale = new(1.15f);

    /// <summary>
    /// Kept apart from the sequence that CoverAndReveal returns, so PlayBackground itself has to
    /// kill the earlier one before two of them scale the same object.
    /// </summary>
    private TweenSequence? _backgroundSequence;

    public required ElementGroup Overlay { get; init; }

    public required ElementGroup MainWrapper { get; init; }

    public required SceneObject Background { get; init; }

    public required ElementGroup Body { get; init; }

    public TweenSequence PlayOpen(Action middleStep)
    {
        // Hides the old content at once; CoverAndReveal turns it back on after the middle step.
        MainWrapper.Opacity = 0f;
        return CoverAndReveal(middleStep, uncoverTime: 0f);
    }

    public TweenSequence PlaySwitch(Action middleStep) => CoverAndReveal(middleStep, OverlayTime);

    public TweenSequence PlayBackground()
    {
        _backgroundSequence?.Kill();
        Background.LocalScale = BgStartScale;
        return _backgroundSequence = CreateSequence().Append(Background.ScaleTo(Vector3.One, BgAnimationDuration, Ease.InOutQuad)).Play();
    }

    /// <summary>Shows the screen at rest, wherever an animation was cut off.</summary>
    public void Settle()
    {
        Overlay.Opacity = 0f;
        MainWrapper.Opacity = 1f;
        Body.Opacity = 1f;
        Body.Element.Shift = Vector2.Zero;
    }

    /// <summary>
    /// On a switch the overlay closes in 0.25 s, then the joined tweens start together: the overlay
    /// is gone after another 0.25 s, the body in place after 0.5 s and opaque after 1 s. That makes
    /// 1.25 s, while the background goes on until 2.25 s.
    /// </summary>
    private TweenSequence CoverAndReveal(Action middleStep, float uncoverTime) => CreateSequence()
        .Append(Overlay.FadeTo(1f, OverlayTime))
        .Call(() =>
        {
            middleStep();
            MainWrapper.Opacity = 1f;
            Body.Opacity = 0f;
            Body.Element.Shift = new Vector2(0f, -BodyDrop);
            PlayBackground();
        })
        .Append(Overlay.FadeTo(0f, uncoverTime))
        .Join(Body.Element.ShiftTo(0f, 0.5f))
        .Join(Body.FadeTo(1f, 1f))
        .Play();

    /// <summary>
    /// Real time is needed because the screen pauses the game, and scaled time would stand still.
    /// </summary>
    private TweenSequence CreateSequence() => new() { Owner = this, IsRealTime = true };
}
