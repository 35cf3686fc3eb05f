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
    public const string Shatter = "valdricShatter";
    public const string Beam = "valdricBeam";
    public const string Gale = "valdricGale";

    /// <summary>Only the storm skill gives it a size.</summary>
    public const string GaleRing = "valdricGaleRing";
    public const string ShieldTrail = "valdricShieldTrail";
    public const string FlyingShield = "valdricFlyingShield";
    public const string Drift = "valdricDrift";
    public const string Avalanche = "valdricAvalanche";

    /// <summary>The part of the beam that is stretched.</summary>
    public const string Ray = "Ray";

    public const float DriftRadius = 3.2f;
    public const float AvalancheRadius = 8f;

    private const string Icicle = "valdricIcicle";

    private static readonly Color Ice = Color.Hex(0x6FD4FF);
    private static readonly Color Brass = Color.Hex(0xF0B440);

    public static PoolableElementContainer[] CreatePools() =>
    [
        GameEffects.Pooled(Drift, Snowslide(DriftRadius), ValdricSounds.FrostCrack),
        GameEffects.Pooled(Avalanche, Snowslide(AvalancheRadius), Sounds.HeavyLand),
    ];

    public static EffectsDictionaryStorage.EffectContainer[] CreateEffects()
    {
        var (shield, spikes, ice) = (CreateShield(), (MeshLods)BuildSpikes(), new Material("Ice").With("Gloss", 0.9f));
        var ring = ImpactParticles.Ring(1f, 0.9f) with
        {
            IsFlat = true,
            Colors = BurstParticles.Fading(Ice),
            SizeCurve = Curve.Linear((0f, 0.3f), (0.2f, 1f)),
        };
        return
        [
            GameEffects.Attached(Frost, [Shards(14), BurstParticles.Stars(Ice, 8, 6f), BurstParticles.Ring(Ice, 1.6f, 0.22f)]),
            GameEffects.Attached(
                Shatter,
                [Shards(30), .. ImpactParticles.CreateFinish(BurstParticles.Fading(Ice))],
                ground: ImpactParticles.CreateFinishWave(BurstParticles.Fading(Ice))),
            GameEffects.Attached(
                Gale, [BurstParticles.Streaks(Ice, 0, 26f) with { Rate = 150f, Duration = 0.7f, VerticalSpread = 0.25f, Drag = 1.5f }]),
            Effect(Beam, static beam => LightningBolt.AddTo(new SceneObject(Ray, beam), Ice, width: 0.45f, jitter: 0.06f)),
            Effect(GaleRing, effect => new SceneObject("Radius", effect) { LocalPosition = Maths.Up * 0.1f }.Add(new ParticleEffect(ring))),
            Effect(Icicle, effect =>
            {
                effect.Add(new MeshRenderer(spikes, ice) { OutlineWidth = 0.012f });
                effect.Add<Melting>();
            }),
            Effect(ShieldTrail, static effect => AddTrail(effect)),
            Effect(FlyingShield, effect => shield.Build().SetParent(AddTrail(effect), keepWorld: false)),
        ];
    }

    public static EffectPreset On(HumanBone bone, string effect, float seconds) =>
        new(effect) { Effect = new EffectSelector(effect), Bone = bone, Lifetime = seconds };

    /// <summary>Ice around the feet of a frozen enemy.</summary>
    public static EffectPreset Spikes(float seconds) =>
        new(Icicle) { Effect = new EffectSelector(Icicle), NonHumanoidBone = "Root", Lifetime = seconds };

    public static Template<MeshRenderer> CreateShield()
    {
        var builder = new MeshBuilder { Color = Brass }.Cylinder(Maths.Up * -0.03f, 0.08f, 0.55f, 0.5f, corners: 6);
        builder.Color = Color.Hex(0x16885A);
        MeshLods mesh = builder.Cylinder(Maths.Up * 0.03f, 0.07f, 0.4f, 0.3f, corners: 6).Build("Shield");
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

    private static Mesh BuildSpikes()
    {
        var mesh = new MeshBuilder { Color = Color.Hex(0xB4E8FF) };
        for (var i = 0; i < 7; i++)
        {
            mesh.Transform = Matrix4x4.CreateFromQuaternion(Maths.Euler(18f + 9f * (i % 3), i * 360f / 7f, 0f));
            mesh.Cylinder(new Vector3(0f, -0.1f, 0.22f), 1.4f - 0.3f * (i % 3), 0.17f, 0f, corners: 4);
        }

        return mesh.Build("Ice spikes");
    }

    private static ParticleSettings Shards(int count) => ImpactParticles.Chips(count, Ice) with { Size = (0.14f, 0.32f) };

    private static ParticleSettings[] Snowslide(float radius) =>
    [
        .. BurstParticles.Wave(Ice, radius), Shards((int)(5f * radius)) with { Radius = radius * 0.6f, VerticalSpread = 0.3f },
        DustParticles.GroundRing((int)(7f * radius), 3.5f * radius) with { Colors = BurstParticles.Fading(Color.Hex(0xEAF8FF)) },
    ];

    private static SceneObject AddTrail(SceneObject effect) => effect.Add(new Trail
    {
        Width = 0.45f, Lifetime = 0.2f, Colors = BurstParticles.Fading(Ice), WidthCurve = Curve.Linear((0f, 1f), (1f, 0f)),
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
