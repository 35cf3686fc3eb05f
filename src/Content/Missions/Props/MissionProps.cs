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
using Skyline.Units;
using Skyline.Units.Props;

namespace Skyline.Content.Missions.Props;

/// <summary>Templates of the things that dress missions. Enemies walk around the solid ones.</summary>
public sealed class MissionProps
{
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

    /// <summary>A flash every few seconds.</summary>
    private static readonly ParticleSettings Flash = new()
    {
        Shape = EffectShape.Glow, Rate = 0.3f, Duration = 1f, IsLooping = true, Lifetime = (0.22f, 0.22f), Speed = (0f, 0f),
        Size = (7f, 7f), Glow = 0.8f, Colors = new Gradient((0f, Color.White), (1f, Color.White.WithAlpha(0f))),
    };

    private static readonly ParticleSettings Burning = Cough with
    {
        Burst = 0,
        Rate = 5f,
        Duration = 1f,
        IsLooping = true,
        Speed = (0.2f, 0.5f),
        Size = (0.3f, 0.7f),
    };

    private readonly StreetProps _street = new();

    public MissionProps()
    {
        MeshLods speaker = MissionMeshes.Loudspeaker();
        var addHorns = Horns.CreateAdder(_street.Painted);
        var speakerSize = new Vector3(1f, 3.4f, 1f);
        Van = Solid(nameof(Van), _street.DeliveryVan, new Vector3(1.9f, 2.45f, 5.3f), static van =>
            van.Require<MeshRenderer>().Values.Set("Tint", Color.Hex(0x6A4A8C)));
        Barrier = Solid(nameof(Barrier), RoadblockMeshes.Barrier(), new Vector3(2.4f, 1.05f, 0.5f));
        Barrel = Solid(nameof(Barrel), MissionMeshes.Barrel(), new Vector3(0.8f, 1.1f, 0.8f));
        BoothWreck = TollBoothWreck.CreateTemplate(_street.Painted);
        TollBooth = Solid(nameof(TollBooth), RoadblockMeshes.TollBooth(), new Vector3(1.8f, 2.7f, 1.8f), booth =>
            booth.Add(new BreakableObject { HitSFX = Sounds.Splinter, DestroyedGO = BoothWreck, DestroyOnHit = true }));
        Telescope = Solid(nameof(Telescope), TripodMeshes.Telescope(), new Vector3(0.7f, 1.6f, 0.7f));
        Loudspeaker = Solid(nameof(Loudspeaker), speaker, speakerSize, pole => addHorns(pole));
        TollSpeaker = Solid(nameof(TollSpeaker), speaker, speakerSize, pole =>
            pole.Add(new StruckInPassing(pole.Add(new Tirade(addHorns(pole))))));
        FlipChart = Solid(nameof(FlipChart), TripodMeshes.FlipChart(), new Vector3(1.7f, 2.3f, 0.8f));
        Agenda = Solid(nameof(Agenda), MissionMeshes.Board(), new Vector3(4f, 3.6f, 0.5f), Props.Agenda.CreateWriter());
        var lampLight = CityLights.LightPoolTexture();
        WorkLamp = Solid(nameof(WorkLamp), TripodMeshes.WorkLamp(), new Vector3(0.8f, 2.6f, 0.8f), lamp =>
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
        BrokenGate = Solid(nameof(BrokenGate), RoadblockMeshes.Gate(isBroken: true), new Vector3(7f, 3.4f, 0.4f));
        SandHeap = Solid(nameof(SandHeap), MissionMeshes.SandHeap(), new Vector3(3f, 1f, 3f));
        Briefcase = Solid(nameof(Briefcase), ErrandMeshes.Briefcase(), new Vector3(0.9f, 1.5f, 0.9f));
        WashingLine = Hanging(nameof(WashingLine), MissionMeshes.WashingLine());
        Camera = Solid(nameof(Camera), TripodMeshes.Camera(), new Vector3(0.8f, 1.9f, 0.8f), static camera =>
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
        Spoon = Hanging(nameof(Spoon), ErrandMeshes.Spoon());
        ToyBooth = Hanging(nameof(ToyBooth), RoadblockMeshes.TollBooth());
        MeshLods placard = NightMeshes.Placard();
        Placard = Hanging(nameof(Placard), placard);
        PicketSign = new Template<MeshRenderer>(nameof(PicketSign), () =>
        {
            // A hand's axis points up the arm.
            var sign = new SceneObject("Sign", new SceneObject(nameof(PicketSign)));
            (sign.LocalPosition, sign.LocalRotation) = (Maths.Up * 0.5f, Maths.Euler(180f, 0f, 0f));
            return sign.Add(new MeshRenderer(placard, _street.Painted)).Object.Parent!;
        });
        Strongbox = Solid(
            nameof(Strongbox), NightMeshes.Strongbox(), new Vector3(1.7f, 1.2f, 1.1f), Props.Strongbox.CreateFiller(_street.Painted));
        Moon = Props.Moon.CreateTemplate();
        MeshLods pot = ErrandMeshes.SoupPot();
        BurntSoup = new Template<MeshRenderer>(nameof(BurntSoup), () =>
        {
            var soup = new SceneObject(nameof(BurntSoup)) { LocalScale = new(1.8f) };
            soup.Add(new ParticleEffect(Burning));
            return soup.Add(new MeshRenderer(pot, _street.Painted) { OutlineWidth = 0.014f }).Object;
        });
        Snoring = Props.Snoring.CreateTemplate(_street.Painted);
        GroundFog = FogBank.CreateGroundFog();
        GreenFog = FogBank.CreateGreenFog();
        Steam = FogBank.CreateSteam();
        Bell = Solid(nameof(Bell), MissionMeshes.Bell(), new Vector3(3f, 3.6f, 0.9f));
        BoilingWater = Props.BoilingWater.CreateTemplate();
    }

    /// <summary>In the colour of Dravmor's firm.</summary>
    public ITemplate Van { get; }

    public ChaseAssets Chases { get; } = new();

    public ITemplate Barrier { get; }

    public ITemplate Barrel { get; }

    /// <summary>One blow is enough for it.</summary>
    public ITemplate TollBooth { get; }

    /// <summary>What is left of a <see cref="TollBooth"/>.</summary>
    public ITemplate BoothWreck { get; }

    /// <summary>Stands in a picket line.</summary>
    public ITemplate Placard { get; }

    /// <summary>A <see cref="Placard"/> for somebody's right hand.</summary>
    public ITemplate PicketSign { get; }

    /// <summary>With a <see cref="Props.Strongbox"/>.</summary>
    public ITemplate Strongbox { get; }

    /// <summary>With a <see cref="Props.Moon"/>.</summary>
    public ITemplate Moon { get; }

    /// <summary>A <see cref="TollBooth"/> that nothing can break.</summary>
    public ITemplate ToyBooth { get; }

    public ITemplate Telescope { get; }

    public ITemplate Loudspeaker { get; }

    /// <summary>One that can be silenced.</summary>
    public ITemplate TollSpeaker { get; }

    public ITemplate FlipChart { get; }

    /// <summary>A board with an <see cref="Props.Agenda"/>.</summary>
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

    /// <summary>For somebody's right hand.</summary>
    public ITemplate Spoon { get; }

    public ITemplate BurntSoup { get; }

    /// <summary>Belongs above somebody's head.</summary>
    public ITemplate Snoring { get; }

    /// <summary>A temple's, in its frame.</summary>
    public ITemplate Bell { get; }

    /// <summary>Drifts knee-high over an arena.</summary>
    public Template<FogBank> GroundFog { get; }

    /// <summary>Thick and fresh from the still.</summary>
    public Template<FogBank> GreenFog { get; }

    public Template<FogBank> Steam { get; }

    public ITemplate BoilingWater { get; }

    /// <summary>Whatever a thing gives off ends in a cough of black smoke.</summary>
    public static void PutOut(SceneObject thing)
    {
        List<ParticleEffect> effects = [];
        thing.CollectInChildren(effects);
        effects.ForEach(static effect => effect.Stop());
        foreach (var mouth in effects.Select(static effect => effect.Object).Distinct())
        {
            mouth.Add(new ParticleEffect(Cough));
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
