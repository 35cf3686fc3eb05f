using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;
using Skyline.Utilities.Tweens;

namespace Skyline.Ui.Progression;

/// <summary>A hint that fades in and out by itself.</summary>
public sealed class FadingTip : Component
{
    private TweenSequence? _sequence;

    public required ElementGroup Group { get; init; }

    public required FadeAnimationConfig Config { get; init; }

    /// <summary>Does nothing while the hint is showing.</summary>
    public void Show()
    {
        if (_sequence is not { IsPlaying: true })
        {
            _sequence = TweenPresets.StartFade(Group, Config);
        }
    }

    protected override void OnDisabled()
    {
        _sequence?.Kill();
        Group.Opacity = 0f;
    }
}
