using System.Numerics;
using Skyline.Content.City.Traffic;
using Skyline.Content.Ui.Hud.Missions;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Guidance.QuickTimeEvents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases.Chases;
using Skyline.World.Cars;

namespace Skyline.Content.Missions.Chases;

/// <summary>The cars of chases, and the rules that all chases share.</summary>
public sealed class ChaseAssets
{
    /// <summary>Metres of strand between a hero and the back of the car that he holds.</summary>
    private const float TowLength = 4f;

    private static readonly Color FirmColor = Color.Hex(0x6A4A8C);
    private readonly Material _paint = new("Loose parts");
    private readonly VehicleTemplates _vehicles = new();
    private readonly StopCarEvents _events = new();
    private readonly CarConfiguration _police;

    public ChaseAssets()
    {
        Van = Fleeing(GetawayLoads.OpenVan, FirmColor, speed: 14f, health: 3, _events.Haul(), GetawayLoads.RearDoors(FirmColor));
        Coupe = Fleeing(VehicleShape.Coupe, FirmColor, speed: 16f, health: 4, _events.BraceThenHaul(), []);
        Takings = Fleeing(VehicleShape.Pickup, FirmColor, speed: 15f, health: 4, _events.BraceThenHaul(), GetawayLoads.Money());
        Booth = Fleeing(VehicleShape.Pickup, FirmColor, speed: 15f, health: 4, _events.BraceThenHaul(), GetawayLoads.TollBooth());
        Soup = Fleeing(VehicleShape.Pickup, Color.Hex(0xD9632E), speed: 14f, health: 4, _events.BraceThenHaul(), GetawayLoads.Soup());
        Limousine = Fleeing(
            GetawayLoads.BareLimousine, Color.Hex(0x2A2438), speed: 17f, health: 8, _events.GripByGrip(), GetawayLoads.Armour(),
            GetawayLoads.BootFullOfPost()) with
        { Load = GetawayLoads.Post() };
        var reckless = Reckless(_vehicles.Create(VehicleShape.Patrol, Color.Hex(0xF0F0F4), AddLights), VehicleShape.Patrol, 17f);
        _police = reckless with
        {
            ObstaclesLayers = reckless.PeopleLayers,

            // Far enough to brake in, however fast it catches up. Standing it looks as far, or it would start again at once.
            RaycastDistance = new Vector2(16f, 16f),

            // Leaves room for a hero on his strands.
            PursuedDistance = new Vector2(20f, 24f),
            PursuedExtraSpeed = 12f,
            PursuedDistanceForExtraSpeed = 25f,
        };
    }

    /// <summary>Those who zip onto a fleeing car, or shoot at it.</summary>
    public static IReadOnlyList<CharacterId> AimingHeroes { get; } = [new("Velkar"), new("Ylvra"), new("Tolvark"), new("Valdric")];

    public Getaway Van { get; }

    public Getaway Coupe { get; }

    /// <summary>A collector's, with more money on it than it can hold.</summary>
    public Getaway Takings { get; }

    /// <summary>A thief's, with Dravmor's toll booth on it.</summary>
    public Getaway Booth { get; }

    /// <summary>The cook's own, with the evening's pots on it.</summary>
    public Getaway Soup { get; }

    /// <summary>Armoured: it takes twice the shots, or three grips. First a door comes off, then the bonnet.</summary>
    public Getaway Limousine { get; }

    /// <summary>A chase without cutscenes.</summary>
    public ChaseCarMissionConfig Create(Getaway getaway, ChaseRoute route, int policeCars = 2) => new()
    {
        Path = route.CreateMask(),
        EnemyCar = getaway.Car,
        PoliceCars = [.. Enumerable.Repeat(_police, policeCars)],
        SetRedTrafficLights = true,
        ZipSkillTutorialTag = ChaseHighlights.ZipTag,
        RocketSkillTutorialTag = ChaseHighlights.RocketTag,
        AvailableCharacters = AimingHeroes,
        TimeFreezeDuration = 0.25f,
        TimeUnfreezeDuration = 0.3f,
        TimeScale = 0.3f,
        StopCarCinematicConfig = new StopCarCinematicPhaseConfig
        {
            HoldDistance = getaway.Length + TowLength,
            JumpHeight = 2.2f,
            JumpFromCarAnimation = StopCarClips.Trigger[0],
            StopCarIdleAnimation = StopCarClips.Trigger[1],
            StopCarSuccessAnimation = StopCarClips.Trigger[2],
            StopCarFailAnimation = StopCarClips.Trigger[3],
            WebSpawnLeftEvent = StopCarClips.LeftStrandEvent,
            WebSpawnRightEvent = StopCarClips.RightStrandEvent,
            StopCarQTE = getaway.StopEvent,
        },
    };

    /// <summary>Stops for nothing: a car that waited at a light or in a queue would be no chase.</summary>
    private static CarConfiguration Reckless(ITemplate<CarController> prefab, VehicleShape shape, float speed) =>
        CityTraffic.Driving(prefab, shape) with
        {
            Type = CarType.Mission,
            MaxSpeed = speed,
            TurnMaxSpeed = 9f,
            DistanceToBreakSpeedOnTurn = 8f,
            MoveAxeleration = 9f,
            RotationSpeed = new Vector2(0f, 180f),
            StopLineDistance = null,
            ObstaclesLayers = LayerMask.None,
            CarLayers = LayerMask.None,
        };

    private static void AddLights(CarController car)
    {
        var material = new Material("Police lamps", ShaderKind.Glow);
        car.Object.Add(new PoliceLights(car, Lamp(-0.3f, 0xFF3A3A), Lamp(0.3f, 0x3A8CFF)));

        SceneObject Lamp(float x, uint color)
        {
            var lamp = new SceneObject("Lamp", car.Object) { LocalPosition = new Vector3(x, 1.64f, -0.35f) };
            var mesh = new MeshBuilder { Color = Color.Hex(color) }.Box(Vector3.Zero, new Vector3(0.58f, 0.26f, 0.36f)).Build("Lamp");
            lamp.Add(new MeshRenderer(mesh, material) { CastsShadow = false });
            return lamp;
        }
    }

    /// <param name="load">What comes off while it is held back.</param>
    /// <param name="spill">What stays on it, and trickles all the way.</param>
    private Getaway Fleeing(
        VehicleShape shape, Color paint, float speed, int health, IQuickTimeEventConfiguration stopEvent, LoosePart[] load,
        LoosePart? spill = null)
    {
        var template = _vehicles.Create(shape, paint, Finish, attractsAim: true);
        var configuration = Reckless(template, shape, speed) with
        {
            IsMissionHandleType = true,
            Health = health,
            // It only stands once the event is won, whose progress can pass 1.
            StopForceProgression = Curve.Linear((0f, 0f), (1f, 0.75f), (2f, 0.95f)),
        };
        return new Getaway(configuration, shape.Length, stopEvent, load);

        void Finish(CarController car)
        {
            GetawayEffects.AddTo(car, shape);
            LooseParts.AddTo(car, load, _paint);
            if (spill is not null)
            {
                LooseParts.Build(spill, new SceneObject("Spill", car.Object), _paint);
            }
        }
    }
}
