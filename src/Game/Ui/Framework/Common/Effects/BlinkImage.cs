/*
 * Writes an image's alpha from a curve, one sample a frame, in a coroutine that begins anew at
 * each enable and repeats while Loop is set.
 */
using System.Collections;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Framework.Common.Effects;

/// <summary>Animates an image's alpha along a curve while it is active.</summary>
public sealed class BlinkImage : Component
{
    public required Graphic Image { get; init; }

    public float Duration { get; init; } = 1f;

    /// <summary>The opacity over 0..1 of the duration.</summary>
    public required Curve AlphaCurve { get; init; }

    public bool Loop { get; init; }

    protected override void OnEnabled()
    {
        // Ends a run from an earlier enable, so that two loops don't write the alpha in turn.
        StopAllCoroutines();
        StartCoroutine(Blink());
    }

    private IEnumerator Blink()
    {
        do
        {
            for (var time = 0f; time <= Duration; time += Runtime.Clock.FrameTime)
            {
                Image.Color = Image.Color.WithAlpha(AlphaCurve.Evaluate(time / Duration));
                yield return null;
            }
        }
        while (Loop);
    }
}
