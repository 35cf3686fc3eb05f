namespace Skyline.Engine.Animation;

/// <summary>Proportions relative to the reference skeleton (1 is unchanged); the result is then scaled to <see cref="Height"/>.</summary>
public sealed record HumanProportions
{
    /// <summary>Metres from the sole to the top of the head.</summary>
    public float Height { get; init; } = 1.8f;

    public float Legs { get; init; } = 1f;

    public float Torso { get; init; } = 1f;

    public float Arms { get; init; } = 1f;

    /// <summary>The distance between the shoulder joints.</summary>
    public float Shoulders { get; init; } = 1f;

    /// <summary>The distance between the legs.</summary>
    public float Hips { get; init; } = 1f;

    public float Neck { get; init; } = 1f;

    public float Head { get; init; } = 1f;

    public float Hands { get; init; } = 1f;

    public float Feet { get; init; } = 1f;
}
