using System.Numerics;
using Skyline.Content.Effects;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Effects;
using Skyline.Units;

namespace Skyline.Content.Enemies.Generator;

/// <summary>A squat machine under a coil mast with a glowing core.</summary>
internal static class GeneratorModel
{
    public static readonly Color Charge = Color.Hex(0x4FD8FF);

    private const float CoreHeight = 2.05f;

    public static Template<StaticUnitAnimator> CreateTemplate()
    {
        MeshLods housing = BuildHousing();
        MeshLods core = new MeshBuilder().Sphere(Vector3.Zero, new Vector3(0.28f)).Build("Generator core");
        var (paint, glow) = (new Material("Generator"), new Material("Generator core", ShaderKind.Glow).With("Tint", Charge));
        var death =
            new EffectPreset("Generator") { Effect = new EffectSelector(EffectTags.Detonation), Lifetime = 1f, Bone = HumanBone.Chest };

        return new Template<StaticUnitAnimator>("Generator", () =>
        {
            var model = new SceneObject("Generator");

            // Fits into the unit's own shape, so that whatever is aimed at the generator reaches the unit first.
            new SceneObject("Housing", model) { Layer = UnitUtils.EnvironmentDecorLayer }.Add(
                new BoxCollider { Center = Maths.Up * (CoreHeight * 0.5f), Size = new Vector3(0.92f, CoreHeight, 0.92f) });
            var chest = new SceneObject("Chest", model) { LocalPosition = Maths.Up };
            var head = new SceneObject("Core", model) { LocalPosition = Maths.Up * CoreHeight };
            head.Add(new MeshRenderer(core, glow) { CastsShadow = false });
            head.Add(new ParticleEffect(Sparks));
            model.Add(new StaticUnitAnimator
            {
                Renderer = model.Add(new MeshRenderer(housing, paint) { OutlineWidth = 0.014f }),
                BonesMap = Enum.GetValues<HumanBone>().ToDictionary(static bone => bone, bone => bone == HumanBone.Head ? head : chest),
                DeathEffect = death,
                DisableOnDeath = [head],
                ShadowScale = 1.5f,
            });
            return model;
        });
    }

    private static ParticleSettings Sparks => new()
    {
        Shape = EffectShape.Spark, Rate = 9f, Duration = 1f, IsLooping = true, Lifetime = (0.15f, 0.3f), Size = (0.2f, 0.45f),
        Radius = 0.3f,
        Glow = 0.4f, Colors = new Gradient((0f, Color.White), (1f, Charge)),
    };

    private static Mesh BuildHousing()
    {
        var mesh = new MeshBuilder { Color = Color.Hex(0x2E3238) }
            .Box(new Vector3(-0.42f, 0.08f, 0f), new Vector3(0.16f, 0.16f, 1.2f))
            .Box(new Vector3(0.42f, 0.08f, 0f), new Vector3(0.16f, 0.16f, 1.2f))
            .Box(new Vector3(0f, 0.98f, 0f), new Vector3(1.1f, 0.1f, 1f))
            .Cylinder(Maths.Up, CoreHeight - 1f, 0.1f, 0.06f)
            .Cylinder(new Vector3(0.36f, 1f, -0.32f), 0.4f, 0.07f, 0.07f);
        for (var i = 0; i < 4; i++)
        {
            mesh.Box(new Vector3(0f, 0.34f + i * 0.14f, 0f), new Vector3(0.64f, 0.06f, 0.94f));
            mesh.Box(new Vector3(0f, 0.34f + i * 0.14f, 0f), new Vector3(1.04f, 0.06f, 0.5f));
        }

        mesh.Color = Color.Hex(0xE8B62E);
        mesh.Box(new Vector3(0f, 0.55f, 0f), new Vector3(1f, 0.8f, 0.9f));
        mesh.Color = Color.Hex(0xC8703A);
        for (var i = 0; i < 3; i++)
        {
            mesh.Sphere(Maths.Up * (1.2f + i * 0.22f), new Vector3(0.38f - i * 0.07f, 0.07f, 0.38f - i * 0.07f));
        }

        return mesh.Build("Generator");
    }
}
