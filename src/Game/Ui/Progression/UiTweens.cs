/*
 * Builds tweens from a getter and a setter on the element itself, and hands them to the caller to
 * play or combine.
 */
using System.Numerics;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Progression;

/// <summary>The tweens that the progression windows are animated with.</summary>
internal static class UiTweens
{
    public static Tween FadeTo(this ElementGroup group, float opacity, float duration) =>
        Tween.To(() => group.Opacity, value => group.Opacity = value, opacity, duration);

    /// <summary>
    /// The target's X is 0, so a sideways shift is also drawn back to the middle.
    /// </summary>
    public static Tween ShiftTo(this Element element, float y, float duration) =>
        Tween.To(() => element.Shift, value => element.Shift = value, new Vector2(0f, y), duration);
}
