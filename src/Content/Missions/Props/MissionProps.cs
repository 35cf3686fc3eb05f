using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.City.Looks;
using Skyline.Content.City.Looks.Props;
using Skyline.Content.Missions.Chases;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Stunts;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Typography;
using Skyline.Units;
using Skyline.Units.Props;

namespace Skyline.Content.Missions.Props;

/// <summary>Templates of the solid things that dress missions; enemies walk around them.</summary>
public sealed class MissionProps
{
    /// <summary>Drives the fog out of somebody's head.</summary>
    public static readonly ParticleSettings FreshAir = new()
    {
        Shape = EffectShape.Spark, Burst = 26, Lifetime = (0.6f, 1.1f), Speed = (2f, 5f), Spread = 180f, Size = (0.25f, 0.5f), Drag = 2f,
        Spin = 200f, Glow = 0.4f, Colors = new Gradient((0f, Color.White), (0.3f, Color.Hex(0x8CF08A)), (1f, Color.Hex(0x58C46A, 0f))),
    };

    /// <summary>Pieces that fly off a still.</summary>
    public static readonly ParticleSettings Copper = new()
    {
        Shape = EffectShape.Shard, Burst = 24, Lifetime = (0.9f, 1.5f), Speed = (4f, 8f), Spread = 80f, Size = (0.25f, 0.6f), Gravity = 11f,
        Spin = 500f, Colors = new Gradient((0f, Color.Hex(0xE08A4A)), (1f, Color.Hex(0xC2713A))),
    };

    private static readonly ParticleSettings Fog = new()
    {
        Shape = EffectShape.Puff,
        Rate = 5f,
        Duration = 1f,
        IsLooping = true,
        Lifetime = (2.2f, 3.2f),
        Speed = (0.2f, 0.7f),
        Size = (1.6f, 2.6f),
        SizeCurve = Curve.Smooth((0f, 0.25f), (1f, 1f)),
        Colors = new Gradient((0f, Color.Hex(0xBCE89A).WithAlpha(0.8f)), (1f, Color.Hex(0xE2F0D2).WithAlpha(0f))),
        Spin = 25f,
        Wind = new Vector3(0.2f, 1.1f, 0f),
    };

    private static readonly ParticleSettings Cough = new()
    {
        Shape = EffectShape.Puff, Burst = 16, Lifetime = (0.9f, 1.7f), Speed = (0.8f, 3f), Size = (0.8f, 1.7f),
        SizeCurve = Curve.Smooth((0f, 0.4f), (1f, 1f)), Spin = 40f, Wind = new Vector3(0f, 1.6f, 0f),
        Colors = new Gradient((0f, Color.Hex(0x2A2833)), (0.6f, Color.Hex(0x5A5764, 0.8f)), (1f, Color.Hex(0x8E8B96, 0f))),
    };

    private static readonly ParticleSettings Drift = Fog with
    {
        Shape = EffectShape.Glow,
        Rate = 2f,
        Lifetime = (6f, 9f),
        Speed = (0.1f, 0.4f),
        Size = (7f, 11f),
        Radius = 17f,
        VerticalSpread = 0f,
        Colors = new Gradient(
            (0f, Color.Hex(0xD8E6C8).WithAlpha(0f)), (0.4f, Color.Hex(0xD8E6C8).WithAlpha(0.4f)), (1f, Color.Hex(0xE2F0D2).WithAlpha(0f))),
        Spin = 6f,
        Wind = new Vector3(0.5f, 0f, 0.2f),
    };

    private static readonly ParticleSettings Brew = Drift with
    {
        Rate = 2.2f,
        Size = (6f, 9f),
        Radius = 13f,
        Colors = new Gradient(
            (0f, Color.Hex(0x7FD04E).WithAlpha(0f)), (0.4f, Color.Hex(0x8FD85E).WithAlpha(0.55f)), (1f, Color.Hex(0xB8E89A).WithAlpha(0f))),
    };

    private static readonly ParticleSettings Vapour = Drift with
    {
        Rate = 15f,
        Lifetime = (3f, 5f),
        Size = (5f, 9f),
        SizeCurve = Curve.Smooth((0f, 0.35f), (1f, 1f)),
        Radius = 2f,
        Colors = new Gradient((0f, Color.White.WithAlpha(0f)), (0.2f, Color.White.WithAlpha(0.95f)), (1f, Color.White.WithAlpha(0f))),
        Wind = new Vector3(0.3f, 4f, 0f),
    };

    private static readonly ParticleSettings Bubbles = new()
    {
        Shape = EffectShape.Dot, Rate = 14f, Duration = 1f, IsLooping = true, Lifetime = (0.5f, 0.9f), Speed = (0.2f, 0.6f), Radius = 4f,
        VerticalSpread = 0f, Size = (0.5f, 1.3f), SizeCurve = Curve.Smooth((0f, 0.2f), (0.9f, 1f), (1f, 0f)),
        Colors = new Gradient((0f, Color.Hex(0xDDF4FF, 0.9f)), (1f, Color.White)),
    };

    /// <summary>A flash every few seconds.</summary>
    private static readonly ParticleSettings Flash = new()
    {
        Shape = EffectShape.Glow, Rate = 0.3f, Duration = 1f, IsLooping = true, Lifetime = (0.22f, 0.22f), Speed = (0f, 0f),
        Size = (7f, 7f), Glow = 0.8f, Colors = new Gradient((0f, Color.White), (1f, Color.White.WithAlpha(0f))),
    };

    /// <summary>Rings of sound that grow out of a horn.</summary>
    private static readonly ParticleSettings Shout = new()
    {
        Shape = EffectShape.Ring, Rate = 1.7f, Duration = 1f, IsLooping = true, Lifetime = (1f, 1f), Speed = (0f, 0f), Size = (2.8f, 2.8f),
        SizeCurve = Curve.Linear((0f, 0.3f), (1f, 1f)), IsFlat = true,
        Colors = new Gradient((0f, Color.White), (0.4f, Color.White), (1f, Color.White.WithAlpha(0f))),
    };

    private readonly Texture _adjourned = WriteAgenda(isAdjourned: true);
    private readonly StreetProps _street = new();

    private readonly MeshLods _horn = MissionMeshes.Horn();

    public MissionProps()
    {
        MeshLods speaker = MissionMeshes.Loudspeaker();
        var speakerSize = new Vector3(1f, 3.4f, 1f);
        Van = Solid(nameof(Van), _street.DeliveryVan, new Vector3(1.9f, 2.45f, 5.3f), static van =>
            van.Require<MeshRenderer>().Values.Set("Tint", Color.Hex(0x6A4A8C)));
        Barrier = Solid(nameof(Barrier), MissionMeshes.Barrier(), new Vector3(2.4f, 1.05f, 0.5f));
        Barrel = Solid(nameof(Barrel), MissionMeshes.Barrel(), new Vector3(0.8f, 1.1f, 0.8f));
        var wreck = FlimsyBooth.CreateWreck(_street.Painted);
        TollBooth = Solid(nameof(TollBooth), MissionMeshes.TollBooth(), new Vector3(1.8f, 2.7f, 1.8f), booth =>
            booth.Add(new BreakableObject { HitSFX = Sounds.Splinter, DestroyedGO = wreck, DestroyOnHit = true }));
        Telescope = Solid(nameof(Telescope), MissionMeshes.Telescope(), new Vector3(0.7f, 1.6f, 0.7f));
        Loudspeaker = Solid(nameof(Loudspeaker), speaker, speakerSize, pole => AddHorns(pole));
        TollSpeaker = Solid(nameof(TollSpeaker), speaker, speakerSize, pole => pole.Add(new Tirade(AddHorns(pole))));
        FlipChart = Solid(nameof(FlipChart), MissionMeshes.FlipChart(), new Vector3(1.7f, 2.3f, 0.8f));
        var agenda = WriteAgenda(isAdjourned: false);
        Agenda = Solid(nameof(Agenda), MissionMeshes.Board(), new Vector3(4f, 3.6f, 0.5f), board =>
        {
            var writing = new SceneObject("Writing", board) { LocalPosition = new(0f, 2.2f, 0.1f), LocalRotation = Maths.Euler(0f, 180f, 0f) };
            writing.Add(new WorldSprite { Texture = agenda, IsFixed = true, Size = new Vector2(3.6f, 2.4f) });
        });
        var lampLight = CityLights.LightPoolTexture();
        WorkLamp = Solid(nameof(WorkLamp), MissionMeshes.WorkLamp(), new Vector3(0.8f, 2.6f, 0.8f), lamp =>
        {
            foreach (var (forward, size) in new[] { (7f, 24f), (4f, 12f) })
            {
                var pool = new SceneObject("Light", lamp) { LocalPosition = new(0f, 0.06f, forward) };
                pool.LocalRotation = Maths.Euler(90f, 0f, 0f);
                pool.Add(new WorldSprite { Texture = lampLight, IsFixed = true, Size = new Vector2(size) });
            }
        });
        Pipes = Solid(nameof(Pipes), MissionMeshes.Pipes(), new Vector3(5f, 1.6f, 1.8f));
        Scaffold = Solid(nameof(Scaffold), MissionMeshes.Scaffold(), new Vector3(8.2f, 5.5f, 1.3f));
        Hook = Hanging(nameof(Hook), MissionMeshes.Hook());
        HookRack = Solid(nameof(HookRack), MissionMeshes.HookRack(), new Vector3(6.6f, 4f, 0.3f));
        Digger = Solid(nameof(Digger), MissionMeshes.Digger(), new Vector3(2.4f, 2.7f, 3.1f));
        BrokenGate = Solid(nameof(BrokenGate), MissionMeshes.Gate(isBroken: true), new Vector3(7f, 3.4f, 0.4f));
        SandHeap = Solid(nameof(SandHeap), MissionMeshes.SandHeap(), new Vector3(3f, 1f, 3f));
        Briefcase = Solid(nameof(Briefcase), ErrandMeshes.Briefcase(), new Vector3(0.9f, 1.5f, 0.9f));
        WashingLine = Hanging(nameof(WashingLine), MissionMeshes.WashingLine());
        Camera = Solid(nameof(Camera), MissionMeshes.Camera(), new Vector3(0.8f, 1.9f, 0.8f), static camera =>
            new SceneObject("Flash", camera) { LocalPosition = new(0.7f, 2.2f, 0.3f) }.Add(new ParticleEffect(Flash)));
        Plane = Solid(nameof(Plane), GroundedFlyers.Plane(), new Vector3(5f, 2.4f, 4.6f));
        uint[] colors = [0xD9483B, 0x2F7FC4, 0x4E9A52];
        Balloons = [.. colors.Select(color => Hanging("Balloon", GroundedFlyers.Balloon(Color.Hex(color))))];
        Laundry = Stunts.Laundry.CreateTemplate(SwingStunts.WashingLine, _street.Painted);
        Awning = Stunts.Awning.CreateTemplate(_street.Painted);
        Stall = Solid(nameof(Stall), OldTownMeshes.Stall(Color.Hex(0xE0402F)), new Vector3(2.8f, 1f, 1.6f));
        DinnerTable = Solid(nameof(DinnerTable), Props.DinnerTable.Build(), new Vector3(6f, 0.8f, 1.3f));
        Bloomers = Stunts.Bloomers.CreateTemplate(_street.Painted);
        CarpFishing = Props.CarpFishing.CreateTemplate(_street.Painted);
        PaperDragon = Props.PaperDragon.CreateTemplate(_street.Painted);
        DragonTrail = RingTrail.CreateTemplate(Props.PaperDragon.Way);
        FlyingEye = Props.FlyingEye.CreateBuilder(_street.Painted);
        FogStill = Solid(nameof(FogStill), MissionMeshes.FogStill(), new Vector3(1.9f, 2.3f, 1.9f), static still =>
            new SceneObject("Fog", still) { LocalPosition = Maths.Up * 3.2f }.Add(new ParticleEffect(Fog)));
        Sandwich = Hanging(nameof(Sandwich), ErrandMeshes.Sandwich());
        Snoring = Props.Snoring.CreateTemplate(_street.Painted);
        GroundFog = FogBank.CreateTemplate(Drift, Drift, Drift);
        GreenFog = FogBank.CreateTemplate(Brew, Brew, Brew, Brew);
        Bell = Solid(nameof(Bell), MissionMeshes.Bell(), new Vector3(3f, 3.6f, 0.9f));
        Boil = new Template<ParticleEffect>(nameof(Boil), static () =>
        {
            var water = new SceneObject(nameof(Boil));
            water.Add(new ParticleEffect(Vapour));
            return water.Add(new ParticleEffect(Bubbles)).Object;
        });
    }

    /// <summary>In the colour of Dravmor's firm.</summary>
    public ITemplate Van { get; }

    public ChaseAssets Chases { get; } = new();

    public ITemplate Barrier { get; }

    public ITemplate Barrel { get; }

    /// <summary>One blow is enough for it.</summary>
    public ITemplate TollBooth { get; }

    public ITemplate Telescope { get; }

    public ITemplate Loudspeaker { get; }

    /// <summary>One that can be silenced.</summary>
    public ITemplate TollSpeaker { get; }

    public ITemplate FlipChart { get; }

    /// <summary>Of a meeting, to be read from afar.</summary>
    public ITemplate Agenda { get; }

    /// <summary>Lights the ground before it.</summary>
    public ITemplate WorkLamp { get; }

    public ITemplate Pipes { get; }

    public ITemplate Scaffold { get; }

    /// <summary>Belongs in a hand.</summary>
    public ITemplate Hook { get; }

    /// <summary>Its hooks are 3.3 m up, 1.9 m apart.</summary>
    public ITemplate HookRack { get; }

    public ITemplate Digger { get; }

    public ITemplate BrokenGate { get; }

    public ITemplate SandHeap { get; }

    public ITemplate Briefcase { get; }

    /// <summary>Spans the market from roof to roof; it is not solid.</summary>
    public ITemplate WashingLine { get; }

    /// <summary>A photographer's, which goes on taking pictures.</summary>
    public ITemplate Camera { get; }

    public ITemplate Plane { get; }

    /// <summary>Each tied to a spot; they are not solid.</summary>
    public IReadOnlyList<ITemplate> Balloons { get; }

    /// <summary>Belongs where the ride on it starts.</summary>
    public ITemplate Laundry { get; }

    public ITemplate Stall { get; }

    public ITemplate DinnerTable { get; }

    /// <summary>Stands over a stall; it is soft.</summary>
    public ITemplate Awning { get; }

    /// <summary>On the hero's head, wherever it is placed, until his entrance is over.</summary>
    public ITemplate Bloomers { get; }

    /// <summary>Belongs in the middle of a pond.</summary>
    public ITemplate CarpFishing { get; }

    /// <summary>Belongs in the middle of Lantern Market, where its head is.</summary>
    public ITemplate PaperDragon { get; }

    /// <summary>Leads over the <see cref="PaperDragon"/>, and belongs where that does.</summary>
    public ITemplate DragonTrail { get; }

    /// <summary>Makes one that watches a street, whose ends are given in the city's coordinates.</summary>
    public Func<(Vector2 From, Vector2 To), SceneObject> FlyingEye { get; }

    public ITemplate FogStill { get; }

    public ITemplate Sandwich { get; }

    /// <summary>Belongs above somebody's head.</summary>
    public ITemplate Snoring { get; }

    /// <summary>A temple's, in its frame.</summary>
    public ITemplate Bell { get; }

    /// <summary>Drifts knee-high over an arena.</summary>
    public Template<FogBank> GroundFog { get; }

    /// <summary>Thick and fresh from the still.</summary>
    public Template<FogBank> GreenFog { get; }

    /// <summary>Bubbles on the canal, and the steam above them.</summary>
    public ITemplate Boil { get; }

    /// <summary>Stamps an <see cref="Agenda"/>.</summary>
    public void Adjourn(SceneObject agenda) => agenda.GetInChildren<WorldSprite>()!.Texture = _adjourned;

    private static Texture WriteAgenda(bool isAdjourned)
    {
        var (ink, red) = (Color.Hex(0x27394B), Color.Hex(0xD9513C));
        var painter = new TexturePainter(new Texture("Agenda", 768, 512)).Rectangle(0f, 0f, 768f, 512f, Color.Hex(0xF7F2E4))
            .Text("AGENDA", Fonts.Bold, 110f, new(384f, 80f), ink).Rectangle(90f, 142f, 588f, 8f, ink)
            .Text("1  NAMES", Fonts.Bold, 84f, new(300f, 210f), ink).Text("2  COLOURS", Fonts.Bold, 84f, new(347f, 315f), ink)
            .Text("3  YOU", Fonts.Bold, 104f, new(276f, 430f), red);
        return !isAdjourned ? painter.Texture : painter.Rectangle(20f, 190f, 728f, 180f, red)
            .Rectangle(34f, 204f, 700f, 152f, Color.Hex(0xFBE9DC)).Text("ADJOURNED", Fonts.Bold, 112f, new(384f, 280f), red).Texture;
    }

    /// <summary>Whatever a thing gives off ends in a cough of black smoke.</summary>
    public static void PutOut(SceneObject thing)
    {
        List<ParticleEffect> effects = [];
        thing.CollectInChildren(effects);
        foreach (var effect in effects)
        {
            effect.Stop();
            effect.Object.Add(new ParticleEffect(Cough));
        }
    }

    /// <summary>Two horns, out of which come rings of sound.</summary>
    private SceneObject[] AddHorns(SceneObject pole)
    {
        return [Add(height: 2.95f, heading: 25f), Add(height: 1.75f, heading: -25f)];

        SceneObject Add(float height, float heading)
        {
            // Flat rings lie across the up axis, which points out of the horn.
            var horn = new SceneObject("Horn", pole) { LocalPosition = Maths.Up * height, LocalRotation = Maths.Euler(90f, heading, 0f) };
            horn.Add(new MeshRenderer(_horn, _street.Painted) { OutlineWidth = 0.014f });
            new SceneObject("Shout", horn) { LocalPosition = Maths.Up * 1.15f }.Add(new ParticleEffect(Shout));
            return horn;
        }
    }

    private Template<MeshRenderer> Hanging(string name, MeshLods mesh) =>
        new(name, () => new SceneObject(name).Add(new MeshRenderer(mesh, _street.Painted)).Object);

    private Template<MeshRenderer> Solid(string name, MeshLods mesh, Vector3 size, Action<SceneObject>? finish = null) => new(name, () =>
    {
        var center = Maths.Up * (size.Y * 0.5f);
        var prop = new SceneObject(name) { Layer = UnitUtils.EnvironmentDecorLayer };
        prop.Add(new MeshRenderer(mesh, _street.Painted) { OutlineWidth = 0.014f });
        prop.Add(new BoxCollider { Center = center, Size = size });
        prop.Add(new NavMeshObstacle { Center = center, Size = size });
        finish?.Invoke(prop);
        return prop;
    });
}
