using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.City.Looks;
using Skyline.Content.City.Looks.Props;
using Skyline.Content.City.Planning;
using Skyline.Content.Missions.Chases;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Localization;
using Skyline.Units;
using Skyline.Units.Props;

namespace Skyline.Content.Missions.Props;

/// <summary>
/// Templates of the things that dress missions. Those that several missions share are properties; what only one mission uses is found by
/// its <see cref="PropDefinition"/>. Enemies walk around the solid ones.
/// </summary>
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

    /// <summary>Metres from corner to corner from which a prop may fill much of the picture.</summary>
    private const float LargeSize = 2.7f;

    private readonly StreetProps _street = new();
    private readonly Dictionary<PropDefinition, ITemplate> _own;

    public MissionProps(LocalizedFrasesDatabase phrases)
    {
        MeshLods speaker = MissionMeshes.Loudspeaker();
        var addHorns = Horns.CreateAdder(Paint);
        var speakerSize = new Vector3(1f, 3.4f, 1f);
        Van = Solid(nameof(Van), _street.DeliveryVan, new Vector3(1.9f, PropCollider.StreetRoofHeight, 5.3f), static van =>
            van.Require<MeshRenderer>().Values.Set("Tint", Color.Hex(0x6A4A8C)));
        Barrier = Solid(nameof(Barrier), RoadblockMeshes.Barrier(), new Vector3(2.4f, 1.05f, 0.5f));
        Barrel = Solid(nameof(Barrel), MissionMeshes.Barrel(), new Vector3(0.8f, 1.1f, 0.8f));
        BoothWreck = TollBoothWreck.CreateTemplate(Paint);
        TollBooth = Solid(nameof(TollBooth), RoadblockMeshes.TollBooth(), new Vector3(1.8f, 2.7f, 1.8f), booth =>
            booth.Add(new BreakableObject { HitSFX = Sounds.Splinter, DestroyedGO = BoothWreck, DestroyOnHit = true }));
        Telescope = Solid(nameof(Telescope), TripodMeshes.Telescope(), new Vector3(0.7f, 1.6f, 0.7f));
        Loudspeaker = Solid(nameof(Loudspeaker), speaker, speakerSize, pole => addHorns(pole));
        TollSpeaker = Solid(nameof(TollSpeaker), speaker, speakerSize, pole =>
            pole.Add(new StruckInPassing(pole.Add(new Tirade(addHorns(pole))))));
        FlipChart = Solid(nameof(FlipChart), TripodMeshes.FlipChart(), new Vector3(1.7f, 2.3f, 0.8f));
        Agenda = Solid(nameof(Agenda), MissionMeshes.Board(), new Vector3(4f, 3.6f, 0.5f), Props.Agenda.CreateWriter(phrases));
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
        Digger = Solid(nameof(Digger), MissionMeshes.Digger(), new Vector3(2.4f, 2.7f, 3.1f));
        SandHeap = Solid(nameof(SandHeap), MissionMeshes.SandHeap(), new Vector3(3f, 1f, 3f));
        Camera = Solid(nameof(Camera), TripodMeshes.Camera(), new Vector3(0.8f, 1.9f, 0.8f), static camera =>
            new SceneObject("Flash", camera) { LocalPosition = new(0.7f, 2.2f, 0.3f) }.Add(new ParticleEffect(Flash)));
        uint[] colors = [0xD9483B, 0x2F7FC4, 0x4E9A52];
        Balloons = [.. colors.Select(color => WithoutCollider("Balloon", GroundedFlyers.Balloon(Color.Hex(color))))];
        Stall = Solid(nameof(Stall), OldTownMeshes.Stall(Color.Hex(0xE0402F)), new Vector3(2.8f, 1f, 1.6f));
        FogStill = Solid(nameof(FogStill), MissionMeshes.FogStill(), new Vector3(1.9f, 2.3f, 1.9f), static still =>
            new SceneObject("Fog", still) { LocalPosition = Maths.Up * 3.2f }.Add(new ParticleEffect(Fog)));
        Spoon = WithoutCollider(nameof(Spoon), ErrandMeshes.Spoon());
        ToyBooth = WithoutCollider(nameof(ToyBooth), RoadblockMeshes.TollBooth());
        Moon = Props.Moon.CreateTemplate();
        Snoring = Props.Snoring.CreateTemplate(Paint);
        GroundFog = FogBank.CreateGroundFog();
        _own = StaticFields.FindAll<PropDefinition>().ToDictionary(static prop => prop, prop => prop.CreateTemplate(this));
    }

    /// <summary>Shows vertex colours.</summary>
    public Material Paint => _street.Painted;

    /// <summary>In the colour of Dravmor's firm.</summary>
    public ITemplate Van { get; }

    public ChaseAssets Chases { get; } = new();

    public ITemplate Barrier { get; }

    public ITemplate Barrel { get; }

    /// <summary>One blow is enough for it.</summary>
    public ITemplate TollBooth { get; }

    /// <summary>What is left of a <see cref="TollBooth"/>.</summary>
    public ITemplate BoothWreck { get; }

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

    public ITemplate Digger { get; }

    public ITemplate SandHeap { get; }

    /// <summary>A photographer's, which goes on taking pictures.</summary>
    public ITemplate Camera { get; }

    /// <summary>Each tied to a spot; they are not solid.</summary>
    public IReadOnlyList<ITemplate> Balloons { get; }

    public ITemplate Stall { get; }

    public ITemplate FogStill { get; }

    /// <summary>For somebody's right hand.</summary>
    public ITemplate Spoon { get; }

    /// <summary>Belongs above somebody's head.</summary>
    public ITemplate Snoring { get; }

    /// <summary>Drifts knee-high over an arena.</summary>
    public Template<FogBank> GroundFog { get; }

    internal ITemplate this[PropDefinition own] =>
        _own.GetValueOrDefault(own) ?? throw new InvalidOperationException("A mission's own prop has to be declared as a static field.");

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

    internal Template<MeshRenderer> WithoutCollider(string name, MeshLods mesh) =>
        new(name, () => new SceneObject(name).Add(new MeshRenderer(mesh, Paint)).Object);

    internal Template<MeshRenderer> Solid(string name, MeshLods mesh, Vector3 size, Action<SceneObject>? finish = null) => new(name, () =>
    {
        var center = Maths.Up * (size.Y * 0.5f);
        var prop = new SceneObject(name) { Layer = UnitUtils.EnvironmentDecorLayer };
        prop.Add(new MeshRenderer(mesh, Paint) { OutlineWidth = 0.014f });
        prop.Add(new BoxCollider { Center = center, Size = size });
        prop.Add(new NavMeshObstacle { Center = center, Size = size });
        finish?.Invoke(prop);
        if (size.Length() > LargeSize)
        {
            prop.Add(new GivesWay(size));
        }

        return prop;
    });
}
