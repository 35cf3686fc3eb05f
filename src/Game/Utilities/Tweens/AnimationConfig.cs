using Skyline.Engine.Animation.Tweens;

namespace Skyline.Utilities.Tweens;

/// <summary>The settings that all tween presets share.</summary>
public abstract record AnimationConfig
{
    public Ease Ease { get; init; }

    /// <summary>How often the whole sequence plays; -1 is infinite.</summary>
    public int Loop { get; init; } = -1;
}
