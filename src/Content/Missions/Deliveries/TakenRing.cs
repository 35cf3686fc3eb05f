using System.Numerics;
using Skyline.Content.Effects;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Missions.Deliveries;

/// <summary>What is left for a moment of a ring that the player has taken: it widens, and fades with its beam.</summary>
internal sealed class TakenRing(Line beam) : ProgressivePoolObject
{
    public const string PoolKey = nameof(TakenRing);

    private const float Seconds = 0.4f;

    /// <summary>Begins with a radius of 1 m.</summary>
    private static readonly ParticleSettings Widening = ImpactParticles.Ring(4.4f, Seconds) with
    {
        SizeCurve = Curve.Smooth((0f, 0.5f), (1f, 1f)),
        Colors = new Gradient((0f, DeliveryAssets.Gold), (0.3f, DeliveryAssets.Gold), (1f, DeliveryAssets.Gold.WithAlpha(0f))),
    };

    public static PoolableElementContainer CreatePool() => new(PoolKey, new Template<TakenRing>(PoolKey, static () =>
    {
        var ring = new SceneObject(PoolKey);

        // The ground would cut it off in a straight line.
        ring.Add(new ParticleEffect(Widening) { IsOnTop = true });
        ring.Add(new TakenRing(ring.Add(DeliveryAssets.CreateBeam())) { HideTime = Seconds });
        return ring;
    }));

    public void Init(Vector3 middle, float radius, Line formerBeam)
    {
        Object.Position = middle;
        Object.LocalScale = new Vector3(radius);
        beam.Set(formerBeam.Points[0], formerBeam.Points[^1]);
        beam.Opacity = 1f;
    }

    protected override void OnLateFrame() => beam.Opacity = MathF.Max(beam.Opacity - Runtime.Clock.FrameTime / Seconds, 0f);
}
