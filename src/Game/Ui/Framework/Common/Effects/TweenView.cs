using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Scenes;

namespace Skyline.Ui.Framework.Common.Effects;

/// <summary>The base of components that play a tween sequence while they are enabled.</summary>
public abstract class TweenView : Component
{
    protected TweenSequence? Sequence { get; set; }

    protected abstract TweenSequence StartSequence();

    protected override void OnEnabled() => Sequence = StartSequence();

    protected override void OnDisabled() => Sequence?.Kill();
}
