/*
 * Supplies TweenView with a scaling loop around BaseScale.
 */
using System.Numerics;
using Skyline.Engine.Animation.Tweens;
using Skyline.Utilities.Tweens;

namespace Skyline.Ui.Framework.Common.Effects;

/// <summary>Lets its object grow and shrink.</summary>
public sealed class PulseView : TweenView
{
    public required ScaleAnimationConfig ScaleAnimationConfig { get; init; }

    public Vector3 BaseScale { get; init; } = Vector3.One;

    protected override TweenSequence StartSequence()
    {
        // A sequence killed on disable can leave the object mid-pulse, so each start begins from
        // the base scale.
        Object.LocalScale = BaseScale;
        return TweenPresets.StartLoopScaling(Object, ScaleAnimationConfig, BaseScale);
    }
}
