using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Ui.Elements;
using Skyline.Utilities.Tweens;

namespace Skyline.Ui.Framework.Common.Effects;

/// <summary>Fades the graphic on its object in and out.</summary>
public sealed class FadeImageView : TweenView
{
    public required FadeAnimationConfig AnimationConfig { get; init; }

    protected override TweenSequence StartSequence() => TweenPresets.StartFade(Object.Require<Graphic>(), AnimationConfig);
}
