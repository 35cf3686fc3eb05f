using System.Numerics;
using Skyline.Content.City.Looks;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Effects;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Effects;
using Skyline.Skills.Combat.Throws;
using Skyline.Units;
using Skyline.Units.Presets;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Heroes.Quillon;

/// <summary>Quillon's sparks, and the things that he throws and summons.</summary>
public static class QuillonEffects
{
    public const string Bolt = "QuillonBolt";
    public const string Shock = "quillonShock";
    public const string Discharge = "quillonDischarge";
    public const float DischargeRadius = 3.5f;

    private static readonly Color Lime = Color.Hex(0xB8F028);
    private static readonly Color Graphite = Color.Hex(0x444C5C);

    private static ParticleSettings SpeedLines => new()
    {
        Shape = EffectShape.Streak, Rate = 12f, Duration = 1f, IsLooping = true, Spread = 9f, Speed = (3f, 5f), Lifetime = (0.2f, 0.4f),
        Size = (0.05f, 0.09f), Stretch = 0.5f, Glow = 0.3f, Colors = BurstParticles.Fading(Lime),
    };

    private static ParticleSettings[] Wave => BurstParticles.Wave(Lime, DischargeRadius);

    public static PoolableElementContainer[] CreatePools() =>
    [
        Projectiles.Pool(Bolt, defaultLifetime: 1.2f, BuildBolt),
        GameEffects.Pooled(Discharge, Wave, QuillonSounds.SparkBurst),
    ];

    public static EffectsDictionaryStorage.EffectContainer[] CreateEffects() =>
    [
        GameEffects.Attached(
            Shock,
            [
                BurstParticles.Streaks(Lime, 14, 12f), BurstParticles.Ring(Lime, 1.5f, 0.2f),
                BurstParticles.Stars(Lime, 4, 1.5f) with { Rate = 22f, Duration = 0.6f, Radius = 0.5f },
            ]),
        GameEffects.Attached(Discharge, [.. Wave, BurstParticles.Stars(Lime, 24, 14f) with { Size = (0.5f, 1f) }]),
    ];

    public static EffectPreset On(HumanBone bone, string effect) =>
        new(effect) { Effect = new EffectSelector(effect), Bone = bone, Lifetime = 1.1f };

    /// <summary>A narrow trail behind each foot, and lines in the air that he runs through.</summary>
    public static void AddSprintWake(SceneObject avatar)
    {
        var animator = avatar.Require<Animator>();
        var trails = new[] { HumanBone.LeftFoot, HumanBone.RightFoot }.Select(foot =>
        {
            var trail = Streak("Sprint trail", width: 0.1f, seconds: 0.24f);
            trail.SetParent(animator.GetBone(foot), keepWorld: false);
            return trail.Require<Trail>();
        });
        const int emitters = 9;
        var lines = Enumerable.Range(0, emitters).Select(number =>
        {
            var (up, aside) = MathF.SinCos(number * MathF.Tau / emitters);
            var emitter = new SceneObject("Speed lines", avatar)
            {
                LocalPosition = new Vector3(aside * 1.7f, 1.4f + up * 1.2f, 2.5f), LocalRotation = Maths.Euler(0f, 180f, 0f),
            };
            return emitter.Add(new ParticleEffect(SpeedLines) { PlaysOnEnable = false });
        });
        avatar.Add(new SprintWake([.. trails], [.. lines]));
    }

    /// <summary>A relay baton with a charged coil.</summary>
    public static Template<GrenadeContainer> CreateGrenade()
    {
        var material = new Material("Relay baton");
        var builder = new MeshBuilder { Color = Graphite }.Cylinder(Maths.Up * -0.22f, 0.44f, 0.05f, 0.05f);
        builder.Color = Lime;
        MeshLods mesh = builder.Cylinder(Maths.Up * -0.08f, 0.16f, 0.1f, 0.1f).Build("Relay baton");
        return new Template<GrenadeContainer>("Relay baton", () =>
        {
            var baton = Streak("Relay baton", width: 0.14f, seconds: 0.25f);
            baton.Layer = UnitUtils.ProjectileLayer;
            baton.Add(new MeshRenderer(mesh, material) { OutlineWidth = 0.012f });
            baton.Add(new SphereCollider { Radius = 0.15f, IsTrigger = true });
            baton.Add<ThrowController>();
            baton.Add(new GrenadeContainer
            {
                TriggerLayers = LayerMask.Of(UnitUtils.EnvironmentLayer, UnitUtils.StageLayer),
                BreakSound = QuillonSounds.SparkShot,
                SpawnEffect = Discharge,
            });
            return baton;
        });
    }

    /// <summary>The electric bike that paces him in training.</summary>
    public static Template<MeshRenderer> CreateBike()
    {
        var (mesh, paint) = ((MeshLods)BuildBike(), new Material("Pace bike").With("Gloss", 0.6f));
        return new Template<MeshRenderer>("Pace bike", () =>
        {
            var bike = new SceneObject("Pace bike").Add(new MeshRenderer(mesh, paint) { OutlineWidth = 0.014f }).Object;
            bike.Add(new EffectSound(QuillonSounds.BikeMotor));
            var tail = Streak("Tail", width: 0.5f, seconds: 0.3f);
            tail.SetParent(bike, keepWorld: false);
            tail.LocalPosition = new Vector3(0f, 0.45f, -1.1f);
            tail.Add(new ParticleEffect(BurstParticles.Stars(Lime, 12, 4f) with { Rate = 70f, Duration = 1f, IsLooping = true }));
            return bike;
        });
    }

    /// <summary>A glowing copy of the hero that ignores slow motion.</summary>
    public static Template<UnitAnimator> CreateAfterimage(UnitPreset hero)
    {
        var glow = new Material("Afterimage", ShaderKind.Character).With("Tint", Lime).With("Rim", Color.White);
        return new Template<UnitAnimator>("Afterimage", () =>
        {
            var figure = hero.Skin.Template.Build();
            figure.Require<Animator>().IsUnslowed = true;
            figure.Require<SkinnedRenderer>().Material = glow;
            return figure;
        });
    }

    private static SceneObject Streak(string name, float width, float seconds) => new SceneObject(name).Add(new Trail
    {
        Width = width, Lifetime = seconds, Glow = 0.3f, Colors = BurstParticles.Fading(Lime), WidthCurve = Curve.Linear((0f, 1f), (1f, 0f)),
    }).Object;

    private static SceneObject BuildBolt()
    {
        var bolt = Streak(Bolt, width: 0.2f, seconds: 0.12f);
        LightningBolt.AddTo(new SceneObject("Arc", bolt) { LocalScale = new Vector3(1f, 1f, -1.6f) }, Lime, width: 0.12f, jitter: 0.18f);
        return bolt;
    }

    private static Mesh BuildBike()
    {
        var mesh = new MeshBuilder { Color = Lime }
            .Prism((-0.1f, 0.92f, 0.18f), (0.55f, 1.2f, 0.16f), (1.05f, 0.85f, 0.1f), (0.4f, 0.45f, 0.22f), (-0.5f, 0.5f, 0.17f),
                (-1.15f, 1.05f, 0.06f));
        mesh.Color = Graphite;
        mesh.Box(new Vector3(0f, 0.98f, -0.4f), new Vector3(0.3f, 0.08f, 0.6f));
        mesh.Bar(new Vector3(-0.42f, 1.2f, 0.4f), new Vector3(0.42f, 1.2f, 0.4f), 0.06f);
        foreach (var axle in new[] { -0.78f, 0.85f })
        {
            mesh.Transform = Matrix4x4.CreateRotationZ(MathF.PI / 2f) * Matrix4x4.CreateTranslation(0f, 0.42f, axle);
            mesh.Color = Graphite * 0.5f;
            mesh.Cylinder(Maths.Up * -0.08f, 0.16f, 0.42f, 0.42f, 14);
            mesh.Color = Color.Hex(0xFAFCF2);
            mesh.Cylinder(Maths.Up * -0.09f, 0.18f, 0.29f, 0.29f, 14);
        }

        return mesh.Build("Pace bike");
    }
}
