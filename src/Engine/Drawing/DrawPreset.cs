namespace Skyline.Engine.Drawing;

/// <summary>How much care the shadows of moving things get.</summary>
/// <param name="MovingShadowReach">Metres around the middle of the view in which they cast one.</param>
/// <param name="MovingShadowLevelsCoarser">How many levels of detail a shadow is coarser than its thing.</param>
public sealed record DrawPreset(float MovingShadowReach, int MovingShadowLevelsCoarser)
{
    /// <summary>From the fastest, which software drawing can afford, to the finest.</summary>
    public static IReadOnlyList<DrawPreset> All { get; } = [new(32f, 1), new(48f, 1), new(64f, 0)];
}
