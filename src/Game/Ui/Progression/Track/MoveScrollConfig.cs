using Skyline.Engine.Animation.Tweens;

namespace Skyline.Ui.Progression.Track;

/// <summary>The glide over the whole track on a district's first visit.</summary>
public sealed record MoveScrollConfig
{
    /// <summary>Seconds before the track moves.</summary>
    public float StartDelay { get; init; }

    /// <summary>Seconds per cell.</summary>
    public float Duration { get; init; }

    public Ease Ease { get; init; }

    /// <summary>How often the glide plays.</summary>
    public int Loop { get; init; } = 1;
}
