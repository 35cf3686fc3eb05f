using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Cameras;

namespace Skyline.Engine.Timeline;

/// <summary>One camera move between two cuts.</summary>
public sealed record CameraShot(ClipSpan Span, CameraView From, CameraView To)
{
    public Ease Ease { get; init; } = Ease.Linear;

    /// <summary>A camera whose look-at target is kept in the middle, instead of the views' targets.</summary>
    public VirtualCamera? AimsLike { get; init; }
}
