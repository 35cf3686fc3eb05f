using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Utilities.Tweens;

namespace Skyline.Ui.Progression.Track;

/// <summary>The shine that runs over a cell: once when the track appears, and again and again while its level is reached.</summary>
public sealed class DistrictProgressionRewardViewAnimation : Component
{
    private TweenSequence? _blink;
    private TweenSequence? _loop;

    public required Element Blink { get; init; }

    public required ElementGroup BlinkBackground { get; init; }

    public required FadeAnimationConfig FadeConfig { get; init; }

    public required MoveAnimationConfig StartMoveConfig { get; init; }

    public required MoveAnimationConfig LoopMoveConfig { get; init; }

    public void PlayBlink()
    {
        TweenPresets.StartFade(BlinkBackground, FadeConfig);

        // Two relative moves of one element would leave it off its place.
        if (_loop is null && _blink is not { IsPlaying: true })
        {
            _blink = TweenPresets.StartMove(Blink, StartMoveConfig);
        }
    }

    public void PlayLoop()
    {
        if (_loop is null)
        {
            _blink?.Rewind();
            _loop = TweenPresets.StartMove(Blink, LoopMoveConfig);
        }
    }

    protected override void OnDisabled()
    {
        _loop?.Rewind();
        _loop = null;
    }
}
