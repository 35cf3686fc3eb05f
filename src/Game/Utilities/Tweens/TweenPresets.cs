/*
 * Builds tween sequences for UI elements and scene objects from config records, starts them and
 * returns them to the caller. The public methods chain steps onto a sequence owned by the animated
 * object, mostly made by Create, while Move, Tint, SetAlpha and ScaleTo supply the single changes.
 * Steps added with Append follow one another, and Join runs a step alongside the one before it. No
 * state is kept here, so a sequence that already runs on the same target isn't looked for.
 */
using System.Numerics;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Utilities.Tweens;

/// <summary>Ready-made UI animations. All run on unscaled time and end when their target is destroyed.</summary>
public static class TweenPresets
{
    /// <summary>
    /// EndPosition is an offset, not a place. The second move takes back the first, so a loop ends
    /// where it began: +100, then -100.
    /// </summary>
    public static TweenSequence StartMove(Element transform, MoveAnimationConfig config) =>
        Create(transform, config.Loop, config.StartDelay)
            .Append(Move(transform, config.EndPosition, config.DurationToEndPosition, config.Ease))
            .Append(Move(transform, -config.EndPosition, config.DurationToStartPosition, config.Ease))
            .Wait(config.EndDelay)
            .Play();

    /// <summary>Plays one move that begins part of the way in, so that several elements can loop out of phase.</summary>
    public static TweenSequence StartPrepareMove(Element transform, MoveAnimationConfig config)
    {
        // The element jumps to its offset at once, before the start delay.
        transform.AnchoredPosition += config.StartOffset.AsVector2();
        // The share of the way that the offset covers, measured on X alone; without a horizontal
        // move it is 0, which avoids a division by zero. With an end of 100 and an offset of 25 it
        // is 0.25, so the first move covers 75 in 0.75 of its duration. The way back is the full
        // -100, which ends at the position before the offset.
        var skipped = config.EndPosition.X == 0f ? 0f : config.StartOffset.X / config.EndPosition.X;
        return Create(transform, loops: 1, config.StartDelay)
            .Append(Move(transform, config.EndPosition - config.StartOffset, config.DurationToEndPosition * (1f - skipped), config.Ease))
            .Append(Move(transform, -config.EndPosition, config.DurationToStartPosition, config.Ease))
            .Wait(config.EndDelay)
            .Play();
    }

    public static TweenSequence StartFade(ElementGroup canvasGroup, FadeAnimationConfig config) =>
        StartFade(canvasGroup, () => canvasGroup.Opacity, alpha => canvasGroup.Opacity = alpha, config);

    public static TweenSequence StartFade(Graphic image, FadeAnimationConfig config) =>
        StartFade(image, () => image.Color.A, alpha => SetAlpha(image, alpha), config);

    /// <summary>
    /// The current scale isn't set first, so the first loop starts from whatever scale the object
    /// has, and later ones from baseScale.
    /// </summary>
    public static TweenSequence StartLoopScaling(SceneObject transform, ScaleAnimationConfig config, Vector3 baseScale) =>
        Create(transform, config.Loop)
            .Append(transform.ScaleTo(config.Scale, config.Duration, config.Ease))
            .Append(transform.ScaleTo(baseScale, config.Duration, config.Ease))
            .Wait(config.Delay)
            .Play();

    public static TweenSequence StartLoopScalingAndFading(SceneObject transform, Graphic image, ScaleAndFadeAnimationConfig config)
    {
        // Shows the starting look at once, so that it is already there during the start delay.
        Rewind();
        var fade = Tween.To(
            () => image.Color.A, alpha => SetAlpha(image, alpha), config.EndFadeValue, config.FadeDuration, config.Ease, config.FadeDelay);
        // Rewind comes before the wait, so the pause at the end of a loop shows the starting look,
        // and the next loop starts from it.
        return Create(transform, config.Loop, config.StartDelay)
            .Append(transform.ScaleTo(config.EndScale, config.ScaleDuration, config.Ease))
            .Join(fade)
            .Call(Rewind)
            .Wait(config.EndDelay)
            .Play();

        void Rewind()
        {
            transform.LocalScale = config.StartScale;
            SetAlpha(image, config.StartFadeValue);
        }
    }

    /// <summary>The ease shapes the whole sequence, not each step.</summary>
    public static TweenSequence StartScalingAndChangeColor(SceneObject transform, Graphic image, ScaleAndChangeColorAnimationConfig config)
    {
        // The start values are set before the sequence is built, and its second half returns to
        // them, so loops join without a jump.
        transform.LocalScale = config.StartScale;
        image.Color = config.StartColor;
        return new TweenSequence { Owner = transform, IsRealTime = true, Loops = config.Loop, Delay = config.Delay, Easing = config.Ease }
            .Append(Tint(image, config.EndColor, config.Duration, Ease.Default))
            .Join(transform.ScaleTo(config.EndScale, config.Duration, Ease.Default))
            .Append(Tint(image, config.StartColor, config.Duration, Ease.Default))
            .Join(transform.ScaleTo(config.StartScale, config.Duration, Ease.Default))
            .Play();
    }

    /// <summary>
    /// StartColor isn't applied first: the first loop leaves from the current colour, and later
    /// ones from StartColor.
    /// </summary>
    public static TweenSequence StartColorChanging(Graphic image, ChangeColorAnimationConfig config) => Create(image, config.Loop)
        .Append(Tint(image, config.EndColor, config.Duration, config.Ease))
        .Append(Tint(image, config.StartColor, config.Duration, config.Ease))
        .Wait(config.Delay)
        .Play();

    /// <summary>
    /// Both public overloads end here and differ only in how opacity is read and written. The start
    /// value is set before FadeDelay has passed, and the second fade returns to it.
    /// </summary>
    private static TweenSequence StartFade(Component owner, Func<float> get, Action<float> set, FadeAnimationConfig config)
    {
        set(config.StartFadeValue);
        return Create(owner, config.Loop, config.FadeDelay)
            .Append(Tween.To(get, set, config.EndFadeValue, config.FadeDuration, config.Ease))
            .Wait(config.MiddleDelay)
            .Append(Tween.To(get, set, config.StartFadeValue, config.FadeDuration, config.Ease))
            .Wait(config.EndDelay)
            .Play();
    }

    private static TweenSequence Create(IDestroyable owner, int loops, float delay = 0f) =>
        new() { Owner = owner, IsRealTime = true, Loops = loops, Delay = delay };

    /// <summary>
    /// The anchored position is lifted to three dimensions with a Z of 0 and flattened again on
    /// writing, so a Z in the offset has no effect.
    /// </summary>
    private static Tween Move(Element element, Vector3 by, float duration, Ease ease) =>
        Tween.By(() => new Vector3(element.AnchoredPosition, 0f), to => element.AnchoredPosition = to.AsVector2(), by, duration, ease);

    private static Tween Tint(Graphic image, Color color, float duration, Ease ease) =>
        Tween.To(() => image.Color, to => image.Color = to, color, duration, ease);

    /// <summary>
    /// Keeps the red, green and blue that the image has at that moment.
    /// </summary>
    private static void SetAlpha(Graphic image, float alpha) => image.Color = image.Color.WithAlpha(alpha);
}
