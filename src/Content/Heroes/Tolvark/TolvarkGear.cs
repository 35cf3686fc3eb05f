using System.Numerics;
using Skyline.Combat.Weapons;
using Skyline.Configuration.Assets;
using Skyline.Content.City.Looks;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Effects;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Tolvark.Effects;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Skills.Combat.Summons.Drones;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Heroes.Tolvark;

/// <summary>The models of Tolvark's torpedoes, his torch, and his drones, which look like anglerfish.</summary>
public static class TolvarkGear
{
    public const string Torpedo = "Torpedo";

    /// <summary>What a drone shoots.</summary>
    public const string Spark = "DroneSpark";

    public static readonly GameObjectAssetId Drone = new("Tolvark.Drone");

    private static readonly Color Ceramic = Color.Hex(0xF8FAF6);
    private static readonly Color Orange = Color.Hex(0xFF7426);
    private static readonly Color Rubber = Color.Hex(0x39465A);
    private static readonly Color Lamp = Color.Hex(0xFFE27A);

    public static PoolableElementContainer[] CreatePools()
    {
        MeshLods mesh = BuildTorpedo();
        var paint = new Material(Torpedo).With("Gloss", 0.5f);
        return
        [
            Projectiles.Pool(Torpedo, defaultLifetime: 2f, () =>
            {
                var model = Wake(TolvarkEffects.Water, width: 0.2f);
                model.Add(new MeshRenderer(mesh, paint) { OutlineWidth = 0.012f });
                model.Add(new ParticleEffect(TolvarkEffects.Bubble(0, 1f) with { Rate = 40f, Duration = 1f, IsLooping = true }));
                return model.Add<FaceMotion>().Object;
            }),
            Projectiles.Pool(Spark, defaultLifetime: 1f, static () => Wake(new Gradient((0f, Color.White), (0.4f, Lamp)), width: 0.12f)),
        ];
    }

    public static WeaponPreset CreateTorch()
    {
        MeshLods flame = new MeshBuilder { Color = Lamp }.Sphere(
            new Vector3(0f, -0.5f, 0f), new Vector3(0.07f, 0.56f, 0.07f)).Build("Flame");
        var paint = new Material("Flame");
        return HeldProps.Create("Torch", new Vector3(0f, -0.12f, 0f), () =>
        {
            var torch = new SceneObject("Torch").Add(new MeshRenderer(flame, paint) { CastsShadow = false }).Object;
            var tip = Wake(new Gradient((0f, Lamp), (0.4f, Orange), (1f, Orange.WithAlpha(0f))), width: 0.55f);
            tip.SetParent(torch, keepWorld: false);
            tip.LocalPosition = new Vector3(0f, -0.8f, 0f);
            tip.Add(
                new ParticleEffect(
                    ImpactParticles.Hit[0] with { Burst = 0, Rate = 40f, Speed = (1f, 4f), Duration = 1f, IsLooping = true }));
            return torch;
        });
    }

    public static GameObjectAsset CreateDrone()
    {
        MeshLods fish = BuildFish(), ring = GroundMarker.Ring(width: 0.03f, height: 0.012f, alpha: 0.8f, radius: 0.5f);
        var (paint, glow) = (new Material("Drone").With("Gloss", 0.5f), GroundMarker.CreateMaterial(Lamp));
        return new GameObjectAsset(Drone, new Template<FireflyDrone>("Drone", () =>
        {
            var drone = new SceneObject("Drone");
            var head = new SceneObject("Head", drone) { LocalPosition = Maths.Up * 2.2f };
            var gun = new SceneObject("Lure", head) { LocalPosition = new Vector3(0f, 0.3f, 0.46f) };
            head.Add(new MeshRenderer(fish, paint) { OutlineWidth = 0.012f });
            return drone.Add(new FireflyDrone
            {
                Head = head,
                Gun = gun,
                Agent = drone.Add<NavMeshAgent>(),
                AttackSphere = new SceneObject("Range", drone) { IsActive = false }.Add(new MeshRenderer(ring, glow)).Object,
                Laser = gun.Add(new Line { Width = 0.025f, Colors = new Gradient((0f, Lamp.WithAlpha(0.6f))), Glow = 0.4f }),
            }).Object;
        }));
    }

    private static SceneObject Wake(Gradient colors, float width) =>
        new SceneObject("Wake").Add(new Trail { Width = width, Lifetime = 0.16f, Glow = 0.2f, Colors = colors }).Object;

    private static Mesh BuildTorpedo()
    {
        var mesh = new MeshBuilder { Color = Ceramic }.Sphere(Vector3.Zero, new Vector3(0.12f, 0.12f, 0.42f));
        mesh.Color = Orange;
        return mesh.Sphere(new Vector3(0f, 0f, 0.26f), new Vector3(0.105f, 0.105f, 0.2f))
            .Box(new Vector3(0f, 0f, -0.36f), new Vector3(0.36f, 0.03f, 0.14f))
            .Box(new Vector3(0f, 0f, -0.36f), new Vector3(0.03f, 0.36f, 0.14f))
            .Build(Torpedo);
    }

    private static Mesh BuildFish()
    {
        var mesh = new MeshBuilder { Color = Ceramic }.Sphere(Vector3.Zero, new Vector3(0.22f, 0.24f, 0.32f));
        mesh.Color = Orange;
        mesh.Box(
            new Vector3(0f, 0f, -0.38f), new Vector3(0.04f, 0.36f, 0.2f)).Box(new Vector3(0f, -0.06f, 0f), new Vector3(0.7f, 0.03f, 0.16f));
        mesh.Color = Rubber;
        mesh.Sphere(new Vector3(0f, -0.06f, 0.2f), new Vector3(0.17f, 0.08f, 0.13f));
        mesh.Bar(new Vector3(0f, 0.2f, 0.1f), new Vector3(0f, 0.44f, 0.28f), 0.03f);
        mesh.Bar(new Vector3(0f, 0.44f, 0.28f), new Vector3(0f, 0.3f, 0.46f), 0.03f);
        mesh.Color = Lamp;
        return mesh.Sphere(new Vector3(0f, 0.3f, 0.46f), new Vector3(0.07f), 4, 6).Build("Drone");
    }
}
