namespace Skyline.Engine.Rendering;

/// <summary>Quality settings for the shadows of moving objects.</summary>
/// <param name="DynamicShadowDistance">Radius in metres around the view's centre in which they cast shadows.</param>
/// <param name="DynamicShadowLodOffset">How many LODs coarser than its object a shadow is drawn.</param>
public sealed record RenderPreset(float DynamicShadowDistance, int DynamicShadowLodOffset)
{
    /// <summary>From the fastest, which software rendering can afford, to the best.</summary>
    public static IReadOnlyList<RenderPreset> All { get; } = [new(32f, 1), new(48f, 1), new(64f, 0)];
}
