using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Missions.Campaign.Chain4Toll;

/// <summary>Bubbles on the water, and the steam above them.</summary>
internal static class BoilingWater
{
    private static readonly ParticleSettings Steam = new()
    {
        Shape = EffectShape.Glow, Rate = 15f, Duration = 1f, IsLooping = true, Lifetime = (3f, 5f), Speed = (0.1f, 0.4f), Radius = 2f,
        VerticalSpread = 0f, Size = (5f, 9f), SizeCurve = Curve.Smooth((0f, 0.35f), (1f, 1f)), Spin = 6f, Wind = new Vector3(0.3f, 4f, 0f),
        Colors = new Gradient((0f, Color.White.WithAlpha(0f)), (0.2f, Color.White.WithAlpha(0.95f)), (1f, Color.White.WithAlpha(0f))),
    };

    private static readonly ParticleSettings Bubbles = new()
    {
        Shape = EffectShape.Dot, Rate = 14f, Duration = 1f, IsLooping = true, Lifetime = (0.5f, 0.9f), Speed = (0.2f, 0.6f), Radius = 4f,
        VerticalSpread = 0f, Size = (0.5f, 1.3f), SizeCurve = Curve.Smooth((0f, 0.2f), (0.9f, 1f), (1f, 0f)),
        Colors = new Gradient((0f, Color.Hex(0xDDF4FF, 0.9f)), (1f, Color.White)),
    };

    public static ITemplate CreateTemplate() => new Template<ParticleEffect>(nameof(BoilingWater), static () =>
    {
        var water = new SceneObject(nameof(BoilingWater));
        water.Add(new ParticleEffect(Steam));
        return water.Add(new ParticleEffect(Bubbles)).Object;
    });
}
