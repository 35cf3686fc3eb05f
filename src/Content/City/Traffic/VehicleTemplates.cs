using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Movement.Anchors;
using Skyline.Units;
using Skyline.Utilities.Lighting;
using Skyline.World.Cars;
using Skyline.World.Cars.Parts;

namespace Skyline.Content.City.Traffic;

/// <summary>Builds drivable cars from shapes. Its meshes and materials are shared by all that it builds.</summary>
public sealed class VehicleTemplates
{
    /// <summary>Beyond this many metres, wheels are part of the body and lamps are not drawn.</summary>
    private const float NearDistance = 40f;

    private const float FarDistance = 220f;

    /// <summary>Of the light that the head lamps throw on the road.</summary>
    private const float BeamLength = 11f;
    private const float BeamWidth = 5f;

    private static readonly Color Tyre = Color.Hex(0x23232B);
    private static readonly Color Chrome = Color.Hex(0xC9CCD2);

    private readonly Material _painted = new Material("Cars").With("Gloss", 0.2f);
    private readonly Material _lit = new("Car lamps", ShaderKind.Glow);
    private readonly MeshLods _wheel = new(WheelMesh(), NearDistance);
    private readonly MeshLods _brakeLamp = LampMesh(Color.Hex(0xFF4030));
    private readonly MeshLods _signalLamp = LampMesh(Color.Hex(0xFFB020));
    private readonly MeshLods _nightLamps = new(NightLampMesh(), FarDistance);
    private readonly MeshLods _beam = new(new MeshBuilder().Floor(default, BeamWidth, BeamLength).Build("Beam"), FarDistance);
    private readonly Material _beamLight = new Material("Head light", ShaderKind.Glow) { IsTransparent = true }.WithTexture(BeamTexture());

    /// <param name="shape">Its build.</param>
    /// <param name="paint">Its colour.</param>
    /// <param name="finish">Adds what only this car has.</param>
    /// <param name="attractsAim">Lets it win the player's aim against the anchors around it.</param>
    public Template<CarController> Create(VehicleShape shape, Color paint, Action<CarController>? finish = null, bool attractsAim = false)
    {
        var body = new MeshLods(
            () => [BodyMesh(shape, paint, isNear: true), BodyMesh(shape, paint, isNear: false)], NearDistance, FarDistance);
        return new Template<CarController>(shape.Name, () => Build(shape, body, finish, attractsAim));
    }

    private static IEnumerable<Vector3> WheelPositions(VehicleShape shape) =>
        from z in new[] { 1f, -1f }
        from x in new[] { -1f, 1f }
        select new Vector3(x * (shape.Width / 2f - 0.08f), shape.WheelRadius, z * shape.Length * 0.31f);

    private static Vector3 LampPosition(VehicleShape shape, float side, float end, float inset) =>
        new(side * (shape.Width / 2f - inset), 0.66f, end * (shape.Length / 2f - 0.04f));

    private static Mesh BodyMesh(VehicleShape shape, Color paint, bool isNear)
    {
        var mesh = new MeshBuilder();
        shape.Body(mesh, paint);
        mesh.Color = Tyre;
        foreach (var end in new[] { -1f, 1f })
        {
            var (z, radius) = (end * shape.Length, shape.WheelRadius);
            _ = isNear
                ? mesh.Box(new Vector3(0f, 0.42f, z / 2f), new Vector3(shape.Width - 0.2f, 0.16f, 0.14f))
                : mesh.Box(new Vector3(0f, radius * 0.9f, z * 0.31f), new Vector3(shape.Width + 0.04f, radius * 1.8f, radius * 1.8f));
        }

        foreach (var side in isNear ? [-1f, 1f] : Array.Empty<float>())
        {
            mesh.Color = Color.Hex(0xFFF4D2);
            mesh.Box(LampPosition(shape, side, 1f, 0.4f), new Vector3(0.32f, 0.14f, 0.1f));
            mesh.Color = Color.Hex(0x8E2420);
            mesh.Box(LampPosition(shape, side, -1f, 0.4f), new Vector3(0.3f, 0.14f, 0.1f));
        }

        if (isNear)
        {
            AddTrim(mesh, shape);
        }

        return mesh.Build(shape.Name);
    }

    private static void AddTrim(MeshBuilder mesh, VehicleShape shape)
    {
        var end = shape.Length / 2f;
        mesh.Color = Tyre;
        mesh.Box(new Vector3(0f, 0.64f, end - 0.05f), new Vector3(shape.Width - 1.24f, 0.16f, 0.1f));
        foreach (var wheel in WheelPositions(shape))
        {
            var (x, radius) = (MathF.Sign(wheel.X) * (shape.Width / 2f - 0.005f), shape.WheelRadius * 1.2f);
            var arch = Enumerable.Range(0, 6).Select(i => MathF.SinCos(MathF.PI * i / 5f))
                .Select(at => new Vector3(x, wheel.Y + at.Sin * radius, wheel.Z + at.Cos * radius)).ToArray();
            mesh.Polygon(arch).Polygon([.. Enumerable.Reverse(arch)]);
        }

        mesh.Color = Chrome;
        mesh.Box(new Vector3(0f, 0.43f, 0f), new Vector3(0.44f, 0.12f, shape.Length + 0.17f));
    }

    /// <summary>A wheel of radius 1 around the x axis; the cross on its hubcaps shows it turning.</summary>
    private static Mesh WheelMesh()
    {
        var mesh = new MeshBuilder();
        foreach (var side in new[] { -1f, 1f })
        {
            mesh.Color = Tyre;
            mesh.Transform = Matrix4x4.CreateRotationZ(side * MathF.PI / 2f);
            mesh.Cylinder(Vector3.Zero, 0.3f, 1f, 0.96f, 10);
            mesh.Color = Chrome;
            mesh.Cylinder(new Vector3(0f, 0.3f, 0f), 0.03f, 0.62f, 0.56f, 8);
            mesh.Color = Color.Hex(0x6A707C);
            mesh.Floor(new Vector3(0f, 0.35f, 0f), 1.1f, 0.2f).Floor(new Vector3(0f, 0.35f, 0f), 0.2f, 1.1f);
        }

        return mesh.Build("Wheel");
    }

    private static MeshLods LampMesh(Color color) =>
        new(new MeshBuilder { Color = color }.Box(Vector3.Zero, new Vector3(0.34f, 0.18f, 0.16f)).Build("Lamp"), NearDistance * 2f);

    /// <summary>Head and tail lamps around those of the body, for a car that reaches from -1 to 1.</summary>
    private static Mesh NightLampMesh()
    {
        var mesh = new MeshBuilder();
        foreach (var side in new[] { -1f, 1f })
        {
            mesh.Color = Color.Hex(0xFFF4D2);
            mesh.Box(new Vector3(side, 0f, 1f), new Vector3(0.7f, 0.16f, 0.06f));
            mesh.Color = Color.Hex(0xC02A20);
            mesh.Box(new Vector3(side, 0f, -1f), new Vector3(0.7f, 0.16f, 0.06f));
        }

        return mesh.Build("Night lamps");
    }

    /// <summary>It widens and fades away from the car, which is at the bottom. All edges are dark, as textures repeat.</summary>
    private static Texture BeamTexture()
    {
        const int size = 64;
        var texture = new Texture("Head light", size, size);
        for (var y = 0; y < size; y++)
        {
            var ahead = 1f - y / (size - 1f);
            var fade = (1f - ahead) * (1f - ahead) * MathF.Min(30f * ahead, 1f);
            for (var x = 0; x < size; x++)
            {
                var aside = MathF.Abs(x / (size - 1f) * 2f - 1f) / (0.4f + 0.6f * ahead);
                var strength = MathF.Max(1f - aside, 0f);
                texture[x, y] = new Color(1f, 0.88f, 0.62f, strength * (2f - strength) * fade * 0.6f);
            }
        }

        return texture;
    }

    private static SceneObject Point(SceneObject car, string name, Vector3 position) => new(name, car) { LocalPosition = position };

    private static EnemyDetector AddEnemyDetector(SceneObject car, BoxCollider box)
    {
        var detector = new SceneObject("Enemy detector", car);
        return detector.Add(new EnemyDetector(
            detector.Add(new NavMeshObstacle { Center = box.Center, Size = box.Size, IsEnabled = false }),
            detector.Add(new SphereCollider { IsTrigger = true })));
    }

    private static void AddChaseParts(SceneObject car, VehicleShape shape, bool attractsAim)
    {
        var handle = Point(car, "Web handle", new Vector3(0f, shape.Height, 0f));
        handle.Layer = UnitUtils.WebInteractionLayer;
        handle.Add(new SphereCollider { Radius = 0.6f, IsTrigger = true });

        // Passing cars must not take the aim from the lamp or ledge that the player looks at.
        handle.Add(new WebHandle { HasExtraSettings = true, ExtraCompensation = attractsAim ? -8f : 15f });
        var door = new Vector3(shape.Width / 2f, 0.8f, 0.3f);
        car.Add(new CarWebShootTargetsComponent(Point(car, "Left door", door with { X = -door.X }), Point(car, "Right door", door)));
    }

    private SceneObject Build(VehicleShape shape, MeshLods body, Action<CarController>? finish, bool attractsAim)
    {
        var car = new SceneObject(shape.Name) { Layer = UnitUtils.CarObjectLayer };
        car.Add(new MeshRenderer(body, _painted) { OutlineWidth = 0.015f });
        var box = car.Add(new BoxCollider
        {
            Center = new Vector3(0f, shape.Height / 2f, 0f), Size = new Vector3(shape.Width, shape.Height, shape.Length),
        });
        SceneObject[] hubs = [.. WheelPositions(shape).Select(position => Point(car, "Hub", position))];
        var controller = car.Add(new CarController
        {
            // Just inside the body, which its own rays therefore ignore.
            RaycastAnchor = Point(car, "Ray anchor", new Vector3(0f, 0.9f, shape.Length / 2f - 0.1f)),
            WheelRotator = car.Add(new WheelRotator([.. hubs.Select(hub => AddWheel(hub, shape.WheelRadius))], hubs[..2])),
            EnemyDetector = AddEnemyDetector(car, box),
            Signals = [TurnSignal(car, shape, SignalType.Left, -1f), TurnSignal(car, shape, SignalType.Right, 1f)],
        });
        var brakeLamps = Lamps(car, "Brake lamps", _brakeLamp, LampPosition(shape, -1f, -1f, 0.4f), LampPosition(shape, 1f, -1f, 0.4f));
        car.Add(new DriverReactions(controller, brakeLamps, NightLights(car, shape)));
        AddChaseParts(car, shape, attractsAim);
        finish?.Invoke(controller);
        return car;
    }

    private SceneObject AddWheel(SceneObject hub, float radius)
    {
        var wheel = new SceneObject("Wheel", hub) { LocalScale = new Vector3(radius) };
        wheel.Add(new MeshRenderer(_wheel, _painted) { CastsShadow = false });
        return wheel;
    }

    private SceneObject NightLights(SceneObject car, VehicleShape shape)
    {
        var lights = new SceneObject("Night lights", car);
        var corner = LampPosition(shape, 1f, 1f, 0.4f);
        var lamps = Point(lights, "Lamps", new Vector3(0f, corner.Y, 0f));
        lamps.LocalScale = corner with { Y = 1f };
        var beam = Point(lights, "Beam", new Vector3(0f, 0.04f, (shape.Length + BeamLength) / 2f - 0.3f));
        lights.Add(new FlashLightController
        {
            Flashlight =
            [
                lamps.Add(new MeshRenderer(_nightLamps, _lit) { CastsShadow = false }),
                beam.Add(new MeshRenderer(_beam, _beamLight) { CastsShadow = false }),
            ],
        });
        return lights;
    }

    private CarSignals TurnSignal(SceneObject car, VehicleShape shape, SignalType type, float side) => new(type, new TurnSignalController(
        Lamps(car, $"{type} signal", _signalLamp, LampPosition(shape, side, -1f, 0.15f), LampPosition(shape, side, 1f, 0.15f))));

    private SceneObject Lamps(SceneObject car, string name, MeshLods mesh, params Vector3[] positions)
    {
        var lamps = new SceneObject(name, car) { IsActive = false };
        foreach (var position in positions)
        {
            Point(lamps, "Lamp", position).Add(new MeshRenderer(mesh, _lit) { CastsShadow = false });
        }

        return lamps;
    }
}
