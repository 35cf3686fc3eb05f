using System.Numerics;
using Skyline.Combat.Loot;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.World.HeroSense;
using Skyline.World.LootBoxes;

namespace Skyline.Content.City.LootBoxes;

/// <summary>Builds chests: a teal trunk with brass bands, which glints until it is opened.</summary>
internal sealed class ChestModel
{
    private const float Width = 1.1f;
    private const float Height = 0.5f;
    private const float Depth = 0.72f;

    private static readonly Color Wood = Color.Hex(0x13A89E);
    private static readonly Color Brass = Color.Hex(0xFFC531);
    private static readonly LootBoxConfig Opening = new(
        TimeToStart: 1.2f, TimeToDisappear: 0.8f, Curve.Smooth((0f, 0f), (0.18f, -125f), (0.32f, -100f), (0.45f, -110f)));

    private static readonly ParticleSettings Glint = new()
    {
        Shape = EffectShape.Spark, Rate = 2.5f, Duration = 1f, IsLooping = true, Lifetime = (1f, 1.5f), Speed = (0.3f, 0.7f),
        Size = (0.3f, 0.55f), SizeCurve = Curve.Smooth((0f, 0f), (0.3f, 1f), (1f, 0f)), Spin = 90f, Wind = Maths.Up,
        Colors = new Gradient((0f, Color.White), (1f, Brass)),
    };

    private readonly Material _material = new Material("Chest").With("Gloss", 0.4f).With("Glow", 0.2f);
    private readonly Material _dissolving = new Material("Dissolving chest") { IsTransparent = true }.With("Glow", 0.5f);
    private readonly MeshLods _body = CreateBody();
    private readonly MeshLods _lid = CreateLid();

    public ChestLootBox AddTo(SceneObject chest, int id)
    {
        var lid = new SceneObject("Lid", chest) { LocalPosition = new Vector3(0f, Height, -Depth / 2f) };
        var above = new SceneObject("Coins", chest) { LocalPosition = Maths.Up * 0.8f };
        above.Add(new ParticleEffect(Glint));
        chest.Add<Highlight>();
        chest.Add<HeroSenseLootBox>();
        return chest.Add(new ChestLootBox
        {
            Id = id, Config = Opening, Lid = lid, DissolveMaterial = _dissolving, OpenSound = LootSounds.ChestOpens,
            Renderers = [chest.Add(CreateRenderer(_body)), lid.Add(CreateRenderer(_lid))],
            Collider = chest.Add(new SphereCollider { IsTrigger = true, Radius = 1f }),
            LootDropper = above.Add<LootDropper>(),
        });
    }

    private static Mesh CreateBody()
    {
        var middle = Maths.Up * (Height / 2f);
        var mesh = new MeshBuilder { Color = Wood }.Box(middle, new Vector3(Width, Height, Depth));
        mesh.Color = Brass;
        mesh.Sphere(Maths.Up * Height, new Vector3(0.45f, 0.12f, 0.28f), rings: 4, corners: 8);
        mesh.Box(new Vector3(0f, Height - 0.1f, Depth / 2f), new Vector3(0.18f, 0.22f, 0.08f));
        AddBands(mesh, middle, Height);
        return mesh.Build("Chest");
    }

    private static Mesh CreateLid()
    {
        var mesh = new MeshBuilder { Color = Wood }.Prism(
            (0f, 0f, Width / 2f), (0.02f, 0.16f, Width / 2f), (0.2f, 0.28f, Width / 2f), (Depth - 0.2f, 0.28f, Width / 2f),
            (Depth - 0.02f, 0.16f, Width / 2f), (Depth, 0f, Width / 2f));
        mesh.Color = Brass;
        AddBands(mesh, new Vector3(0f, 0.15f, Depth / 2f), 0.3f);
        return mesh.Build("Chest lid");
    }

    private static void AddBands(MeshBuilder mesh, Vector3 center, float height)
    {
        var size = new Vector3(0.12f, height + 0.01f, Depth + 0.04f);
        mesh.Box(center + Maths.Right * 0.36f, size).Box(center - Maths.Right * 0.36f, size);
    }

    private MeshRenderer CreateRenderer(MeshLods mesh) => new(mesh, _material) { OutlineWidth = 0.016f };
}
