using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.City.Looks;

/// <summary>The city's emissive materials, blended with the time of day.</summary>
internal sealed class CityLights : VisualProvider
{
    private static readonly Color LanternGlow = new(0.75f, 0.24f, 0.08f);

    /// <summary>Shops and halls are lit by day too, other windows only from the evening on.</summary>
    private static readonly Color DayWindows = new(0.42f, 0.36f, 0.26f, 0f);

    private static readonly Color EveningWindows = new(1.6f, 0.86f, 0.16f, 0.4f);

    /// <summary>Light pools under lamps, in their own instance set so that they can be skipped by day.</summary>
    public InstanceSet LightPools { get; } = new();

    public Material LightPoolMaterial { get; } =
        new Material("Lamp light", ShaderKind.Glow) { IsTransparent = true }.WithTexture(LightPoolTexture());

    public Material Bulbs { get; } = new("Lit bulbs", ShaderKind.Glow);

    public Material Lanterns { get; } = new("Lanterns");

    /// <summary>Backlit signs.</summary>
    public List<Material> Signs { get; } = [];

    protected override void Blend(Palette previous, Palette current, float t)
    {
        var strength = Maths.Lerp(StrengthOf(previous), StrengthOf(current), t);
        Daylight.WindowLight = Color.Lerp(DayWindows, EveningWindows, strength);
        Lanterns.With("Glow", LanternGlow * strength);
        LightPoolMaterial.With("Tint", Color.White.WithAlpha(strength));
        LightPools.IsVisible = strength > 0f;
        foreach (var sign in Signs)
        {
            sign.With("Tint", Color.White * (1f + 1.2f * strength));
        }
    }

    private static float StrengthOf(Palette palette) => palette.Time is TimeState.Evening or TimeState.Night or TimeState.Dawning ? 1f : 0f;

    /// <summary>A warm radial gradient.</summary>
    internal static Texture LightPoolTexture()
    {
        const int size = 64;
        var texture = new Texture("Lamp light", size, size);
        for (var y = 0; y < size; y++)
        {
            for (var x = 0; x < size; x++)
            {
                var (dx, dy) = ((x + 0.5f) / size * 2f - 1f, (y + 0.5f) / size * 2f - 1f);
                var strength = Math.Clamp(1f - MathF.Sqrt(dx * dx + dy * dy), 0f, 1f);
                texture[x, y] = new Color(1f, 0.76f, 0.42f, strength * strength * (3f - 2f * strength) * 0.5f);
            }
        }

        return texture;
    }
}
