using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.City.Districts;
using Skyline.Content.City.Looks;
using Skyline.Content.City.Looks.Props;
using Skyline.Content.City.Traffic;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Heroes.Shared.Strands;
using Skyline.Content.Missions.Chases;
using Skyline.Content.Missions.Props;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Effects;

namespace Skyline.Content.Cutscenes.Shared;

/// <summary>Makes the things that cutscenes show; their meshes are shared.</summary>
internal sealed class CutsceneProps
{
    private static readonly Color Wood = Color.Hex(0x8A5C38);
    private static readonly Color Linen = Color.Hex(0xF4EEDC);
    private static readonly Color Red = Color.Hex(0xD9483B);

    private readonly Material _paint = new("Cutscene prop");
    private readonly Gradient _spark = new((0f, Color.Hex(0xFFE27A)), (1f, Color.Hex(0xFFB030)));
    private readonly Texture _thread = WebTemplates.CreateThreadTexture();
    private readonly MeshLods _parcel = ErrandMeshes.Parcel();
    private readonly MeshLods _phone =
        new MeshBuilder { Color = Color.Hex(0x23283A) }.Box(default, new(0.05f, 0.17f, 0.07f)).Build("Phone");
    private readonly MeshLods _hook = MissionMeshes.Hook();
    private readonly MeshLods _hookRack = MissionMeshes.HookRack();
    private readonly MeshLods _ferry = StreetMeshes.Boat();
    private readonly MeshLods _mittens = BuildMittens();
    private readonly MeshLods _wallPanel = CanalWall.PanelMesh();
    private readonly Lazy<MeshLods> _limousine = new(static () => BuildCar(GetawayLoads.BareLimousine, Color.Hex(0x2A2438)));
    private readonly Lazy<MeshLods> _patrolCar = new(static () => BuildCar(VehicleShape.Patrol, Color.Hex(0xF0F0F4)));
    private readonly MeshLods _paper = BuildPaper();
    private readonly MeshLods _card = BuildCard();
    private readonly MeshLods _bolts = BuildBolts();
    private readonly MeshLods _recorder = BuildRecorder();
    private readonly Lazy<MeshLods> _gate = new(static () => RoadblockMeshes.Gate(isBroken: false));
    private readonly Lazy<MeshLods> _brokenGate = new(static () => RoadblockMeshes.Gate(isBroken: true));
    private readonly MeshLods _sandwich = ErrandMeshes.Sandwich();
    private readonly ItemModels _items = new();
    private readonly MeshLods _lunch = BuildLunch();

    public static ParticleSettings EngineSmoke { get; } = new()
    {
        Shape = EffectShape.Puff, Rate = 12f, Duration = 1f, IsLooping = true, Lifetime = (1.4f, 2.2f), Speed = (0.2f, 0.6f),
        Size = (0.7f, 1.3f), SizeCurve = Curve.Smooth((0f, 0.3f), (1f, 1f)), Spin = 30f, Wind = new Vector3(0.3f, 1.6f, 0f),
        Colors = new Gradient((0f, Color.Hex(0x34323E)), (0.5f, Color.Hex(0x5A5764, 0.7f)), (1f, Color.Hex(0x8E8B96, 0f))),
    };

    /// <summary>A flash, a ball of falling streaks and slower sparks inside it.</summary>
    public static ParticleSettings[] Firework(Color color)
    {
        var fading = new Gradient((0f, Color.White), (0.15f, color), (0.7f, color), (1f, color.WithAlpha(0f)));
        return
        [
            new()
            {
                Shape = EffectShape.Glow, Burst = 1, Lifetime = (0.25f, 0.25f), Speed = (0f, 0f), Size = (9f, 9f), Glow = 0.6f,
                Colors = fading,
            },
            new()
            {
                Shape = EffectShape.Streak, Burst = 60, Lifetime = (1.2f, 1.6f), Speed = (13f, 15f), Size = (0.4f, 0.55f), Stretch = 0.14f,
                Drag = 1.6f, Gravity = 2.2f, Glow = 0.5f, Colors = fading,
            },
            new()
            {
                Shape = EffectShape.Spark, Burst = 26, Lifetime = (1.1f, 1.7f), Speed = (4f, 10f), Size = (0.8f, 1.4f), Spin = 200f,
                Drag = 1.2f, Gravity = 1.6f, Glow = 0.5f, Colors = fading,
            },
        ];
    }

    public SceneObject Parcel() => Create("Parcel", _parcel);

    /// <summary>On a short pole, for whoever fishes from a roof.</summary>
    public SceneObject Hook() => Create("Hook", _hook);

    /// <summary>The same as the mission's.</summary>
    public SceneObject HookRack() => Create("Hook rack", _hookRack);

    public SceneObject Ferry() => Create("Ferry", _ferry);

    public SceneObject Phone() => Create("Phone", _phone);

    public SceneObject Mittens() => Create("Mittens", _mittens);

    public SceneObject WallPanel() => Create("Wall panel", _wallPanel);

    /// <summary>Dravmor's, as it looks once it has been stopped.</summary>
    public SceneObject Limousine() => Create("Limousine", _limousine.Value);

    public SceneObject PatrolCar()
    {
        var car = Create("Patrol car", _patrolCar.Value);
        foreach (var (side, color) in new[] { (-0.4f, 0xFF3A3Au), (0.4f, 0x3A8CFFu) })
        {
            new SceneObject("Lamp", car) { LocalPosition = new(side, 1.75f, -0.35f) }.Add(new ParticleEffect(new ParticleSettings
            {
                Shape = EffectShape.Glow, Rate = 2.5f, Duration = 1f, IsLooping = true, Lifetime = (0.2f, 0.2f), Speed = (0f, 0f),
                Size = (1.6f, 1.6f), Glow = 0.8f, Colors = new Gradient((0f, Color.Hex(color)), (1f, Color.Hex(color, 0f))),
            }));
        }

        return car;
    }

    public SceneObject Gate() => Create("Gate", _gate.Value);

    public SceneObject BrokenGate() => Create("Broken gate", _brokenGate.Value);

    public SceneObject Sandwich() => Create("Sandwich", _sandwich);

    /// <summary>A bowl of noodles with chopsticks, and a thermos, on a tray.</summary>
    public SceneObject Lunch() => Create("Lunch", _lunch);

    /// <summary>A form to sign, facing whoever holds it.</summary>
    public SceneObject Paper() => Create("Paper", _paper);

    /// <summary>An invitation to dinner.</summary>
    public SceneObject Card() => Create("Card", _card);

    /// <summary>A handful of them.</summary>
    public SceneObject Bolts() => Create("Bolts", _bolts);

    public SceneObject Recorder() => Create("Recorder", _recorder);

    /// <summary>Generates its mesh now, to avoid a stall in the shot in which it is drawn.</summary>
    public SceneObject Rapier()
    {
        var model = _items["Rapier"];
        _ = model.Levels.Finest;
        var rapier = model.Instantiate();
        rapier.LocalScale = new Vector3(Armory.Size);
        return rapier;
    }

    /// <summary>Sparks along z.</summary>
    public SceneObject Arc(float length)
    {
        var arc = new SceneObject("Arc");
        arc.Add(new ElectricLine
        {
            Line = arc.Add(new Line { Width = 0.35f, Colors = _spark }),
            StartPoint = new SceneObject("Start", arc) { LocalPosition = Maths.Forward * (length * -0.5f) },
            EndPoint = new SceneObject("End", arc) { LocalPosition = Maths.Forward * (length * 0.5f) },
            PointCount = 14,
            RandomValue = 0.7f,
        });
        return arc;
    }

    public Line CreateThread() => new() { Texture = _thread, Opacity = 0f };

    private static Mesh BuildMittens()
    {
        var builder = new MeshBuilder();
        foreach (var side in new[] { -1f, 1f })
        {
            builder.Color = Red;
            builder.Sphere(new(side * 0.07f, 0.06f, 0f), new(0.06f, 0.1f, 0.03f)).Sphere(
                new(side * 0.135f, 0.03f, 0f), new(0.025f, 0.045f, 0.025f));
            builder.Color = Linen;
            builder.Box(new(side * 0.07f, -0.04f, 0f), new(0.1f, 0.05f, 0.06f));
        }

        return builder.Build("Mittens");
    }

    private static Mesh BuildCar(VehicleShape shape, Color paint)
    {
        var builder = new MeshBuilder();
        shape.Body(builder, paint);
        foreach (var (side, end) in new[] { (-1f, -1f), (-1f, 1f), (1f, -1f), (1f, 1f) })
        {
            var hub = new Vector3(side * (shape.Width / 2f - 0.2f), shape.WheelRadius, end * shape.Length * 0.31f);
            builder.Transform = Matrix4x4.CreateRotationZ(side * MathF.PI / -2f) * Matrix4x4.CreateTranslation(hub);
            builder.Color = Color.Hex(0x23232B);
            builder.Cylinder(default, 0.24f, shape.WheelRadius, shape.WheelRadius, 12);
            builder.Color = Color.Hex(0xC9CCD2);
            builder.Cylinder(new(0f, 0.24f, 0f), 0.02f, 0.24f, 0.22f, 8);
        }

        return builder.Build(shape.Name);
    }

    private static Mesh BuildPaper()
    {
        var builder = new MeshBuilder { Color = Linen }.Box(default, new(0.3f, 0.42f, 0.012f));
        builder.Color = Color.Hex(0x4A4E5C);
        for (var line = 0; line < 5; line++)
        {
            builder.Box(new(line == 4 ? -0.05f : 0f, 0.14f - line * 0.055f, 0f), new(line == 4 ? 0.12f : 0.22f, 0.014f, 0.02f));
        }

        builder.Color = Red;
        return builder.Cylinder(new(0.08f, -0.17f, 0f), 0.03f, 0.045f, 0.045f, 10).Build("Paper");
    }

    /// <summary>A plate between a fork and a knife, on either side.</summary>
    private static Mesh BuildCard()
    {
        var builder = new MeshBuilder { Color = Linen }.Box(default, new(0.27f, 0.19f, 0.012f));
        builder.Color = Red;
        builder.Sphere(default, new(0.064f, 0.064f, 0.011f)).Box(new(-0.095f, 0f, 0f), new(0.012f, 0.12f, 0.02f)).Box(
            new(0.095f, 0f, 0f), new(0.012f, 0.12f, 0.02f));
        builder.Color = Linen;
        return builder.Sphere(default, new(0.048f, 0.048f, 0.014f)).Build("Card");
    }

    private static Mesh BuildBolts()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x8A92A2) };
        foreach (var side in new[] { -0.1f, 0f, 0.1f })
        {
            builder.Cylinder(new(side, -0.08f, 0f), 0.2f, 0.025f, 0.025f, 8).Cylinder(new(side, 0.12f, 0f), 0.05f, 0.048f, 0.048f, 6);
        }

        return builder.Build("Bolts");
    }

    /// <summary>Two reels above a row of keys, facing whoever is talked to.</summary>
    private static Mesh BuildRecorder()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x6E4A34) }.Box(default, new(0.44f, 0.32f, 0.12f));
        builder.Color = Color.Hex(0xD8D2C4);
        builder.Box(new(0f, 0f, 0.062f), new(0.4f, 0.28f, 0.01f));
        foreach (var side in new[] { -0.1f, 0.1f })
        {
            builder.Color = Color.Hex(0x23232B);
            builder.Sphere(new(side, 0.04f, 0.07f), new(0.08f, 0.08f, 0.015f));
            builder.Color = Linen;
            builder.Sphere(new(side, 0.04f, 0.08f), new(0.03f, 0.03f, 0.015f));
        }

        builder.Color = Red;
        return builder.Box(new(0.12f, -0.1f, 0.075f), new(0.06f, 0.04f, 0.03f)).Build("Recorder");
    }

    private static Mesh BuildLunch()
    {
        var builder = new MeshBuilder { Color = Wood }.Box(new(0f, -0.07f, 0f), new(0.46f, 0.03f, 0.28f));
        builder.Color = Red;
        builder.Cylinder(new(-0.07f, -0.055f, 0f), 0.11f, 0.08f, 0.14f, 12).Cylinder(new(0.16f, -0.055f, 0f), 0.24f, 0.05f, 0.05f, 10);
        builder.Color = Color.Hex(0xFFD977);
        builder.Sphere(new(-0.07f, 0.05f, 0f), new(0.125f, 0.05f, 0.125f));
        builder.Color = Linen;
        return builder.Cylinder(new(0.16f, 0.185f, 0f), 0.07f, 0.055f, 0.045f, 10)
            .Bar(new(-0.1f, 0.05f, 0.02f), new(0.06f, 0.25f, 0.1f), 0.016f)
            .Bar(new(-0.06f, 0.05f, 0.02f), new(0.1f, 0.23f, 0.06f), 0.016f).Build("Lunch");
    }

    private SceneObject Create(string name, MeshLods mesh) =>
        new SceneObject(name).Add(new MeshRenderer(mesh, _paint) { OutlineWidth = 0.008f }).Object;
}
