using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Clips;

namespace Skyline.Content.Ui.Kit;

/// <summary>Opening animations of screens and popups: short, with a slight overshoot.</summary>
public static class WindowAnimations
{
    public static UiClip PopIn() => new UiClip("PopIn", 0.26f)
        .Opacity(Curve.Linear((0f, 0f), (0.1f, 1f)))
        .Scale(Curve.Smooth((0f, 0.72f), (0.16f, 1.06f), (0.26f, 1f)))
        .Rotation(Curve.Smooth((0f, -3f), (0.16f, 1f), (0.26f, 0f)));

    public static UiClip SlideIn() => new UiClip("SlideIn", 0.24f)
        .Opacity(Curve.Linear((0f, 0.1f), (0.12f, 1f)))
        .ShiftX(Curve.Smooth((0f, 90f), (0.15f, -8f), (0.24f, 0f)));
}
