/*
 * Supplies TweenView with a looping scale and fade of its object's Graphic; the base starts it on
 * enable and kills it on disable.
 */
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Ui.Elements;
using Skyline.Utilities.Tweens;

namespace Skyline.Ui.Framework.Common.Effects;

/// <summary>Lets the graphic on its object ripple outward.</summary>
public sealed class PulseAndFadeView : TweenView
{
    public required ScaleAndFadeAnimationConfig AnimationConfig { get; init; }

    protected override TweenSequence StartSequence() =>
        TweenPresets.StartLoopScalingAndFading(Object, Object.Require<Graphic>(), AnimationConfig);
}
