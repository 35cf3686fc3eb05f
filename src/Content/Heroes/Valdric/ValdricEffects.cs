using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Effects;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Effects;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Heroes.Valdric;

/// <summary>Valdric's frost, and his shield in flight.</summary>
public static class ValdricEffects
{
    public const string Frost = "valdricFrost";
    public const string Beam = "valdricBeam";
    public const string Gale = "valdricGale";
    public const string GaleRing = "valdricGaleRing";
    public const string Icicle = "valdricIcicle";
    public const string ShieldTrail = "valdricShieldTrail";
    public const string FlyingShield = "valdricFlyingShield";
    public const string Drift = "valdricDrift";
    public const string Avalanche = "valdricAvalanche";

    /// <summary>The part of the beam that is stretched.</summary>
    public const string Ray = "Ray";

    public const float DriftRadius = 3.2f;
    public const float AvalancheRadius = 8f;

    private static readonly Color Ice = Color.Hex(0x6FD4FF);
    private static readonly Color Brass = Color.Hex(0xF0B440);

    public static PoolableElementContainer[] CreatePools() =>
    [
        GameEffects.Pooled(Drift, Snowslide(DriftRadius), ValdricSounds.FrostCrack),
        GameEffects.Pooled(Avalanche, Snowslide(AvalancheRadius), Sounds.HeavyLand),
    ];

    public static EffectsDictionaryStorage.EffectContainer[] CreateEffects()
    {
        var shield = CreateShield();
        var ring = ImpactParticles.Ring(1f, 0.9f) with
        {
            IsFlat = true, Colors = BurstParticles.Fading(Ice), SizeCurve = Curve.Linear((0f, 0.3f), (0.2f, 1f)),
        };
        return
        [
            GameEffects.Attached(Frost, [Shards(14), BurstParticles.Stars(Ice, 8, 6f), BurstParticles.Ring(Ice, 1.6f, 0.22f)]),
            GameEffects.Attached(
                Gale, [BurstParticles.Streaks(Ice, 0, 26f) with { Rate = 150f, Duration = 0.7f, VerticalSpread = 0.25f, Drag = 1.5f }]),
            Effect(Beam, static beam => LightningBolt.AddTo(new SceneObject(Ray, beam), Ice, width: 0.3f, jitter: 0.2f)),
            Effect(GaleRing, effect => new SceneObject("Radius", effect) { LocalPosition = Maths.Up * 0.1f }.Add(new ParticleEffect(ring))),
            Effect(Icicle, static effect => LightningBolt.AddTo(
                new SceneObject(Ray, effect) { LocalRotation = Maths.Euler(-90f, 0f, 0f), LocalScale = new Vector3(1f, 1f, 9f) },
                Ice, width: 0.35f, jitter: 0.3f)),
            Effect(ShieldTrail, static effect => AddTrail(effect)),
            Effect(FlyingShield, effect => shield.Build().SetParent(AddTrail(effect), keepWorld: false)),
        ];
    }

    public static EffectPreset On(HumanBone bone, string effect, float seconds) =>
        new(effect) { Effect = new EffectSelector(effect), Bone = bone, Lifetime = seconds };

    public static Template<MeshRenderer> CreateShield()
    {
        var builder = new MeshBuilder { Color = Brass }.Cylinder(Maths.Up * -0.03f, 0.06f, 0.42f, 0.38f, corners: 6);
        builder.Color = Color.Hex(0x16885A);
        MeshLods mesh = builder.Cylinder(Maths.Up * 0.03f, 0.04f, 0.3f, 0.22f, corners: 6).Build("Shield");
        var metal = new Material("Thrown shield").With("Gloss", 0.7f);
        return new Template<MeshRenderer>("Thrown shield", () =>
        {
            var shield = new SceneObject("Thrown shield");
            var disc = new SceneObject("Disc", shield) { LocalRotation = Maths.Euler(0f, 0f, 24f) };
            disc.Add(new MeshRenderer(mesh, metal) { OutlineWidth = 0.014f });
            disc.Add(new Spinner(degreesPerSecond: 1300f));
            return shield;
        });
    }

    private static ParticleSettings Shards(int count) => ImpactParticles.Chips(count, Ice) with { Size = (0.14f, 0.32f) };

    private static ParticleSettings[] Snowslide(float radius) =>
    [
        .. BurstParticles.Wave(Ice, radius), Shards((int)(5f * radius)) with { Radius = radius * 0.6f, VerticalSpread = 0.3f },
        DustParticles.GroundRing((int)(7f * radius), 3.5f * radius) with { Colors = BurstParticles.Fading(Color.Hex(0xEAF8FF)) },
    ];

    private static SceneObject AddTrail(SceneObject effect) => effect.Add(new Trail
    {
        Width = 0.35f, Lifetime = 0.18f, Colors = BurstParticles.Fading(Brass), WidthCurve = Curve.Linear((0f, 1f), (1f, 0f)),
    }).Object;

    private static EffectsDictionaryStorage.EffectContainer Effect(string tag, Action<SceneObject> fill) =>
        new(tag, new Template<EffectPoolableElement>(tag, () =>
        {
            var effect = new SceneObject(tag).Add(new EffectPoolableElement()).Object;
            fill(effect);
            return effect;
        }));

    private sealed class Spinner(float degreesPerSecond) : Component
    {
        protected override void OnFrame() => Object.LocalRotation *= Maths.Euler(0f, degreesPerSecond * Runtime.Clock.FrameTime, 0f);
    }
}
