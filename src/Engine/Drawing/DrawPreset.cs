namespace Skyline.Engine.Drawing;

/// <summary>Quality settings for the shadows of moving objects.</summary>
/// <param name="MovingShadowReach">Radius in metres around the view's centre in which they cast shadows.</param>
/// <param name="MovingShadowLevelsCoarser">How many LODs coarser than its object a shadow is drawn.</param>
public sealed record DrawPreset(float MovingShadowReach, int MovingShadowLevelsCoarser)
{
    /// <summary>From the fastest, which software rendering can afford, to the best.</summary>
    public static IReadOnlyList<DrawPreset> All { get; } = [new(32f, 1), new(48f, 1), new(64f, 0)];
}
