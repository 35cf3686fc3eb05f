using System.Numerics;
using Skyline.Content.Effects;
using Skyline.Engine.Animation;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Effects;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Heroes.Tolvark.Effects;

/// <summary>Tolvark's effects: everything he does leaves spray and bubbles.</summary>
internal static class TolvarkEffects
{
    public const string Wave = "tolvarkWave";
    public const string Geyser = "tolvarkGeyser";
    public const string Puddle = "tolvarkPuddle";
    public const string TorpedoBurst = "tolvarkTorpedoBurst";
    public const string Bubbles = "tolvarkBubbles";

    private const string JetTag = "tolvarkJet";
    private const string SpoutTag = "tolvarkSpout";
    private const string BeamTag = "tolvarkBeam";
    private const string DepthChargeTag = "tolvarkDepthCharge";
    private const string CameraTag = "tolvarkPlungeCamera";

    public static readonly Gradient Water = new((0f, Color.White), (0.35f, Color.Hex(0x8FE8F8)), (1f, Color.Hex(0x2FA8DC, 0f)));

    public static EffectPreset Spout => Ahead(SpoutTag, new Vector3(0f, 1.35f, 0.9f), lifetime: 0.8f);

    public static EffectPreset Beam => Ahead(BeamTag, new Vector3(0.3f, 1.25f, 0.85f), lifetime: -1f);

    public static EffectPreset DepthCharge => Ahead(DepthChargeTag, new Vector3(0f, 0.1f, 0f), lifetime: 1.8f);

    /// <summary>Outlasts the plunge only if nothing returns it.</summary>
    public static EffectPreset PlungeCamera => Ahead(CameraTag, Vector3.Zero, lifetime: 2.5f);

    public static EffectPreset Puff(HumanBone bone) => new(Bubbles) { Effect = new EffectSelector(Bubbles), Bone = bone, Lifetime = 0.8f };

    public static ThrustersSystem CreateThrusters() => new()
    {
        LeftHandEffect = Jet(HumanBone.LeftHand),
        RightHandEffect = Jet(HumanBone.RightHand),
        LeftFootEffect = Jet(HumanBone.LeftFoot),
        RightFootEffect = Jet(HumanBone.RightFoot),
    };

    public static PoolableElementContainer[] CreatePools() =>
    [
        GameEffects.Pooled(Wave, [Ripple(10f, 0.4f), Ripple(7f, 0.5f), Foam(30, 20f), Drops(30, 11f)]),
        GameEffects.Pooled(Geyser, Column(14f)),
        GameEffects.Pooled(Puddle, [Ripple(3f, 0.3f), Foam(10, 7f) with { Size = (0.25f, 0.45f) }]),
    ];

    public static EffectsDictionaryStorage.EffectContainer[] Create() =>
    [
        GameEffects.Attached(
            TorpedoBurst,
            [ImpactParticles.Ring(3.2f, 0.25f) with { Colors = Water }, Spray(9, 6f), Drops(14, 10f)],
            front: ImpactParticles.Core(0.9f)),
        GameEffects.Attached(Bubbles, [Bubble(8, 2.5f)]),
        GameEffects.Attached(SpoutTag, [Spray(12, 14f) with { Spread = 16f }, Drops(16, 16f) with { Spread = 24f }]),
        GameEffects.Attached(DepthChargeTag, Column(18f), ground: DustParticles.HardLanding),
        Custom(JetTag, BuildJet),
        Custom(BeamTag, BuildBeam),
        Custom(CameraTag, BuildCamera),
    ];

    public static ParticleSettings Bubble(int count, float speed) => new()
    {
        Shape = EffectShape.Ring,
        Burst = count,
        Lifetime = (0.3f, 0.7f),
        Speed = (0.2f * speed, speed),
        Size = (0.1f, 0.3f),
        Drag = 3f,
        Gravity = -2f,
        Colors = Water,
    };

    private static ParticleSettings Ripple(float size, float seconds) =>
        ImpactParticles.Ring(size, seconds) with { IsFlat = true, Colors = Water };

    private static ParticleSettings Foam(int count, float speed) =>
        DustParticles.GroundRing(count, speed) with { Colors = Water, Size = (0.5f, 0.9f) };

    /// <summary>Foam in the air.</summary>
    private static ParticleSettings Spray(int count, float speed) =>
        Foam(count, speed) with { VerticalSpread = 1f, StaysAboveOrigin = false };

    private static ParticleSettings Drops(int count, float speed) => new()
    {
        Shape = EffectShape.Streak,
        Burst = count,
        Lifetime = (0.35f, 0.7f),
        Speed = (0.4f * speed, speed),
        Size = (0.08f, 0.16f),
        Stretch = 0.03f,
        Gravity = 18f,
        Colors = Water,
    };

    private static ParticleSettings[] Column(float width) =>
    [
        Ripple(width, 0.45f), Ripple(0.7f * width, 0.6f), Foam(36, 2f * width), Drops(50, width), Bubble(30, width),
        Foam(36, 2f) with { Radius = 0.2f * width, Lifetime = (0.5f, 1f), Gravity = -3.2f * width, Size = (0.6f, 1.3f) },
    ];

    private static EffectPreset Ahead(string tag, Vector3 offset, float lifetime) => new(tag)
    {
        Effect = new EffectSelector(tag),
        Lifetime = lifetime,
        AttachToBoneTranslation = true,
        UseLocalParameters = true,
        Offset = offset,
    };

    private static EffectPreset Jet(HumanBone bone) => new(JetTag)
    {
        Effect = new EffectSelector(JetTag),
        Lifetime = -1f,
        Bone = bone,
        AttachToBoneRotation = true,
        BoneRotation = true,
        UseLocalParameters = true,

        // Particles leave along +z, and limbs point along -y.
        Rotation = new Vector3(bone is HumanBone.LeftFoot or HumanBone.RightFoot ? 55f : 90f, 0f, 0f),
    };

    private static EffectsDictionaryStorage.EffectContainer Custom(string tag, Action<SceneObject, EffectPoolableElement> build) =>
        new(tag, new Template<EffectPoolableElement>(tag, () =>
        {
            var effect = new SceneObject(tag);
            build(effect, effect.Add(new EffectPoolableElement()));
            return effect;
        }));

    private static void BuildJet(SceneObject jet, EffectPoolableElement element)
    {
        var stream = jet.Add(new ParticleEffect(DustParticles.Cloud(0, 6f) with
        {
            Rate = 75f,
            Duration = 1f,
            IsLooping = true,
            IsAttached = true,
            Lifetime = (0.16f, 0.26f),
            Speed = (5f, 7f),
            Spread = 7f,
            Gravity = 0f,
            Colors = Water,
        }));
        jet.Add(new ParticleEffect(Bubble(0, 3f) with { Rate = 9f, Duration = 1f, IsLooping = true, Spread = 25f }));
        element.Modificators.Add(new EffectElementModificator3dSize(stream) { MinSizeRange = (0.18f, 0.3f), MaxSizeRange = (0.28f, 0.5f) });
    }

    private static void BuildBeam(SceneObject beam, EffectPoolableElement element)
    {
        var tip = new SceneObject("Tip", beam);
        tip.Add(new ParticleEffect(ImpactParticles.Hit[0] with { Burst = 0, Rate = 70f, Duration = 1f, IsLooping = true }));
        beam.Add(new ParticleEffect(ImpactParticles.Core(0.5f) with { Duration = 0.07f, IsLooping = true, IsAttached = true }));
        beam.Add(new CuttingBeam(
            tip,
            beam.Add(new Line { Width = 0.26f, Colors = new Gradient((0f, Color.Hex(0xFF9A26, 0.55f))), Glow = 0.6f }),
            beam.Add(new Line { Width = 0.12f, Colors = new Gradient((0f, Color.Hex(0xFFF6D8))) })));
    }

    /// <summary>From the side and a little above, wide enough for the leap and the blast.</summary>
    private static void BuildCamera(SceneObject root, EffectPoolableElement element)
    {
        var camera = new SceneObject("Camera", root) { LocalRotation = Maths.Euler(8f, -58f, 0f) };
        camera.Add(new FramingCamera { Follow = root, Distance = 7.5f, Damping = 0.1f, FieldOfView = 54f, BlendTime = 0.3f, Priority = 1 });
        root.Add<SkillCameraController>();
    }
}
