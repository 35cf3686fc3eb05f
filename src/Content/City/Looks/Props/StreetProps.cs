/*
 * Holds the meshes of street props and vehicles together with the material they share. Each mesh
 * is built the first time its property is read and kept for the life of the object, so later reads
 * return the same one. The builders stack solids in a fresh MeshBuilder, whose colour and
 * transform apply to what is added next. Car and Van share Lights and Wheels, which change that
 * state and must fit the body they are given. Detailed meshes give way to simpler ones with
 * distance, so their outlines have to agree.
 */
using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.City.Looks.Props;

/// <summary>Meshes of street props and vehicles; each has its origin on the ground and faces +z.</summary>
public sealed class StreetProps
{
    private static readonly Color Iron = Color.Hex(0x2E3A42);
    private static readonly Color Tire = Color.Hex(0x23232B);
    private static readonly Color Pane = Color.Hex(0x2C4257);

    /// <summary>
    /// In each of these fields the number beside a mesh is the distance up to which it is used, so
    /// several levels run from near to far. Lazy in its default mode runs the factory once even if
    /// several threads ask at the same time.
    /// </summary>
    private readonly Lazy<MeshLods> _lamp = new(static () => new MeshLods(Lamp(8), 160f));
    private readonly Lazy<MeshLods> _trafficLight = new(static () => new MeshLods(TrafficLight(), 150f));
    private readonly Lazy<MeshLods> _hydrant = new(static () => new MeshLods(Hydrant(), 60f));
    private readonly Lazy<MeshLods> _bench = new(static () => new MeshLods(Bench(), 70f));
    private readonly Lazy<MeshLods> _bin = new(static () => new MeshLods(Bin(), 60f));
    private readonly Lazy<MeshLods> _waterTower = new(static () => new MeshLods((WaterTower(), 90f), (FarWaterTower(), 700f)));
    private readonly Lazy<MeshLods> _roofUnit = new(static () => new MeshLods(RoofUnit(), 260f));
    private readonly Lazy<MeshLods> _crate = new(static () => new MeshLods(WoodenCrate(), 120f));
    private readonly Lazy<MeshLods> _tree = new(TreeMeshes.Linden);
    /// <summary>
    /// The number passed to Car changes only the wheels; the body is the same in the first two
    /// levels and is replaced as a whole by FarCar.
    /// </summary>
    private readonly Lazy<MeshLods> _car = new(static () => new MeshLods((Car(10), 35f), (Car(6), 80f), (FarCar(), 260f)));
    private readonly Lazy<MeshLods> _van = new(static () => new MeshLods((Van(10), 40f), (Van(6), 300f)));

    /// <summary>The material of all props: vertex colour times instance tint.</summary>
    public Material Painted { get; } = new Material("Painted").With("Gloss", 0.12f);

    public MeshLods StreetLamp => _lamp.Value;

    public MeshLods TrafficLights => _trafficLight.Value;

    public MeshLods FireHydrant => _hydrant.Value;

    public MeshLods ParkBench => _bench.Value;

    public MeshLods LitterBin => _bin.Value;

    public MeshLods RoofTank => _waterTower.Value;

    public MeshLods RoofFan => _roofUnit.Value;

    /// <summary>A metre wide, around its own middle.</summary>
    public MeshLods Crate => _crate.Value;

    public MeshLods StreetTree => _tree.Value;

    /// <summary>White where an instance's tint is to show.</summary>
    public MeshLods Sedan => _car.Value;

    /// <inheritdoc cref="Sedan"/>
    public MeshLods DeliveryVan => _van.Value;

    private static Mesh Lamp(int corners)
    {
        var builder = new MeshBuilder { Color = Iron };
        // A cylinder takes its foot, height, lower and upper radius: the base ends at 0.5, where
        // the post begins.
        builder.Cylinder(Vector3.Zero, 0.5f, 0.16f, 0.11f, corners).Cylinder(new Vector3(0f, 0.5f, 0f), 5.3f, 0.07f, 0.05f, corners);

        // Heroes perch on the plate.
        builder.Cylinder(new Vector3(0f, 5.84f, 0f), 0.1f, 0.15f, 0.22f, corners);
        builder.Box(new Vector3(0f, 5.85f, 0.55f), new Vector3(0.09f, 0.09f, 1.3f));
        builder.Box(new Vector3(0f, 5.80f, 1.3f), new Vector3(0.34f, 0.16f, 0.7f));
        builder.Color = Color.Hex(0xFFEDBE);
        // The glowing panel is centred at the lower edge of the head and hangs 0.07 below it, so
        // the light colour is seen from the street.
        return builder.Box(new Vector3(0f, 5.69f, 1.3f), new Vector3(0.26f, 0.08f, 0.56f)).Build("Street lamp");
    }

    private static Mesh TrafficLight()
    {
        var builder = new MeshBuilder { Color = Iron };
        // The arm reaches 4.2 metres along +z, while the lamps look towards -x, so it is the arm
        // that follows the prop's forward direction.
        builder.Cylinder(Vector3.Zero, 5.4f, 0.11f, 0.08f, 8).Box(new Vector3(0f, 5.2f, 2.1f), new Vector3(0.1f, 0.1f, 4.2f));
        // One housing hangs near the end of the arm, the other sits on the post at 3.1 metres.
        foreach (var position in new[] { new Vector3(-0.16f, 4.9f, 3.9f), new Vector3(-0.2f, 3.1f, 0f) })
        {
            builder.Color = Color.Hex(0xE0A526);
            builder.Box(position, new Vector3(0.3f, 1.0f, 0.4f));

            // A dark face, or the amber lamp would not show against the housing.
            builder.Color = Color.Hex(0x1E2026);
            // The housing is 0.3 deep, so an offset of -0.15 lies on its front. The plate stands
            // out by 0.01 and the lamps by 0.03, which keeps housing, plate and lamps from sharing
            // a surface.
            builder.Box(position + new Vector3(-0.15f, 0f, 0f), new Vector3(0.02f, 0.94f, 0.34f));
            Color[] lights = [Color.Hex(0x5A2A26), Color.Hex(0x5A4A2A), Color.Hex(0x234A30)];
            for (var i = 0; i < 3; i++)
            {
                builder.Color = lights[i];
                // From top to bottom the lamps sit at 0.3, 0 and -0.3 from the middle, in the
                // order red, amber, green.
                builder.Box(position + new Vector3(-0.15f, 0.3f - i * 0.3f, 0f), new Vector3(0.06f, 0.2f, 0.2f));
            }
        }

        return builder.Build("Traffic lights");
    }

    private static Mesh Hydrant()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xD8402C) };
        builder.Cylinder(Vector3.Zero, 0.1f, 0.2f, 0.2f, 8).Cylinder(new Vector3(0f, 0.1f, 0f), 0.5f, 0.13f, 0.13f, 8);
        builder.Sphere(new Vector3(0f, 0.62f, 0f), new Vector3(0.15f, 0.13f, 0.15f), 4, 8);
        builder.Color = Color.Hex(0xF0D9B0);
        // One box right through the body makes both side outlets: it is 0.42 wide and the body
        // 0.26, so 0.08 shows on either side.
        return builder.Box(new Vector3(0f, 0.45f, 0f), new Vector3(0.42f, 0.12f, 0.12f))
            .Box(new Vector3(0f, 0.42f, 0.12f), new Vector3(0.14f, 0.14f, 0.14f))
            .Build("Hydrant");
    }

    private static Mesh Bench()
    {
        var builder = new MeshBuilder { Color = Iron };
        foreach (var side in new[] { -0.8f, 0.8f })
        {
            builder.Box(new Vector3(side, 0.22f, 0f), new Vector3(0.07f, 0.44f, 0.46f))
                .Box(new Vector3(side, 0.66f, -0.24f), new Vector3(0.07f, 0.5f, 0.06f));
        }

        builder.Color = Color.Hex(0xA86A3C);
        for (var plank = 0; plank < 3; plank++)
        {
            // One loop lays seat and back together. Seat planks step along z and back planks along
            // y, both with a gap of 0.03. The back is at z -0.24, so a sitter looks towards +z.
            builder.Box(new Vector3(0f, 0.47f, -0.16f + plank * 0.17f), new Vector3(1.9f, 0.05f, 0.14f));
            builder.Box(new Vector3(0f, 0.62f + plank * 0.14f, -0.24f), new Vector3(1.9f, 0.11f, 0.05f));
        }

        return builder.Build("Bench");
    }

    private static Mesh Bin()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x2F5D4A) };
        builder.Cylinder(Vector3.Zero, 0.85f, 0.24f, 0.29f, 8);
        builder.Color = Iron;
        // The rim is wider than the bin's top, 0.32 against 0.29, and so hangs over it.
        return builder.Cylinder(new Vector3(0f, 0.85f, 0f), 0.1f, 0.32f, 0.22f, 8).Build("Bin");
    }

    private static Mesh WaterTower()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x3B3A40) };
        foreach (var (x, z) in new[] { (-1f, -1f), (1f, -1f), (-1f, 1f), (1f, 1f) })
        {
            // The signs pick the corner, and half the leg's height as its centre puts the foot on
            // the ground.
            builder.Box(new Vector3(x * 1.1f, 1.3f, z * 1.1f), new Vector3(0.16f, 2.6f, 0.16f));
        }

        builder.Box(new Vector3(0f, 2.6f, 0f), new Vector3(3.2f, 0.18f, 3.2f));
        builder.Color = Color.Hex(0x9A6440);
        builder.Cylinder(new Vector3(0f, 2.7f, 0f), 3f, 1.6f, 1.5f, 12);
        builder.Color = Color.Hex(0x4A4650);
        // The barrel narrows from 1.6 to 1.5, so it measures about 1.58 at the lower hoop and 1.53
        // at the upper. The two radii follow that taper and leave each hoop standing out by about
        // 0.05; change them together with the barrel.
        builder.Cylinder(new Vector3(0f, 3.4f, 0f), 0.1f, 1.63f, 1.63f, 12).Cylinder(new Vector3(0f, 4.7f, 0f), 0.1f, 1.58f, 1.58f, 12);
        return builder.Cylinder(new Vector3(0f, 5.7f, 0f), 1.1f, 1.75f, 0.05f, 12).Build("Water tower");
    }

    private static Mesh FarWaterTower()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x3B3A40) };
        // One block stands for the four legs and a square one for the barrel. Tank and roof keep
        // the heights of the near mesh, 2.7, 5.7 and 6.8, so the skyline does not jump when the
        // level changes.
        builder.Walls(new Vector3(0f, 1.3f, 0f), new Vector3(2f, 2.6f, 2f));
        builder.Color = Color.Hex(0x9A6440);
        builder.Walls(new Vector3(0f, 4.2f, 0f), new Vector3(2.7f, 3f, 2.7f));
        builder.Color = Color.Hex(0x4A4650);
        return builder.Cylinder(new Vector3(0f, 5.7f, 0f), 1.1f, 1.75f, 0f, 6).Build("Far water tower");
    }

    private static Mesh RoofUnit()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xB9BDC2) };
        // The casing spans 0.1 to 1.4 in height, and the fan's ring starts exactly on its top.
        builder.Box(new Vector3(0f, 0.75f, 0f), new Vector3(2.2f, 1.3f, 1.6f));
        builder.Color = Color.Hex(0x565C66);
        return builder.Cylinder(new Vector3(0f, 1.4f, 0f), 0.14f, 0.6f, 0.6f, 10)
            .Box(new Vector3(0f, 0.7f, 0.8f), new Vector3(1.6f, 0.8f, 0.06f)).Build("Roof fan");
    }

    private static Mesh WoodenCrate()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xC08A52) };
        // The core is 0.94 wide so that the battens, which reach 0.5 from the middle, stand 0.03
        // proud of the panels and bring the crate to a full metre.
        builder.Box(Vector3.Zero, new Vector3(0.94f));
        builder.Color = Color.Hex(0x8E5F38);
        foreach (var (a, b) in new[] { (-1f, -1f), (-1f, 1f), (1f, -1f), (1f, 1f) })
        {
            // Four pairs of signs along three axes give the twelve edges of the cube.
            builder.Box(new Vector3(a * 0.44f, b * 0.44f, 0f), new Vector3(0.12f, 0.12f, 1f));
            builder.Box(new Vector3(a * 0.44f, 0f, b * 0.44f), new Vector3(0.12f, 1f, 0.12f));
            builder.Box(new Vector3(0f, a * 0.44f, b * 0.44f), new Vector3(1f, 0.12f, 0.12f));
        }

        return builder.Build("Crate");
    }

    private static Mesh Car(int corners)
    {
        var builder = new MeshBuilder { Color = Color.White };
        // Each point is z, height and half width, and together they trace the car's side view from
        // the tail over the top to the nose.
        builder.Prism(
            (-2.1f, 0.34f, 0.86f), (-2.15f, 0.86f, 0.86f), (-1.2f, 0.98f, 0.88f),
            (1.0f, 0.94f, 0.88f), (2.0f, 0.78f, 0.84f), (2.12f, 0.36f, 0.82f));
        builder.Color = Pane;
        builder.Prism((-1.55f, 0.95f, 0.82f), (-1.05f, 1.42f, 0.66f), (0.25f, 1.44f, 0.66f), (1.0f, 0.93f, 0.82f));
        builder.Color = Color.White;
        // The roof starts at 1.41, slightly below the top of the glass, so no slit opens between
        // them.
        builder.Prism((-1.1f, 1.41f, 0.68f), (-1.0f, 1.49f, 0.64f), (0.2f, 1.50f, 0.64f), (0.34f, 1.41f, 0.68f));
        foreach (var pillar in new[] { -1.32f, -0.38f, 0.62f })
        {
            // The pillars follow the slope of the glass: the front one leans back by 0.35, the
            // rear one forward by 0.25, and the middle one stands upright.
            var lean = pillar > 0.5f ? -0.35f : pillar < -1f ? 0.25f : 0f;
            foreach (var side in new[] { -1f, 1f })
            {
                // At 0.83 below and 0.67 above, the pillars lie 0.01 outside the half widths of
                // the glass and so stay visible on it.
                builder.Bar(new Vector3(side * 0.83f, 0.95f, pillar), new Vector3(side * 0.67f, 1.45f, pillar + lean), 0.07f);
            }
        }

        Lights(builder, 2.06f, 0.62f, 0.62f, -2.13f, 0.72f);
        Wheels(builder, corners, 1.3f, -1.3f, 0.74f, 0.34f);
        return builder.Build("Car");
    }

    private static Mesh FarCar()
    {
        var builder = new MeshBuilder { Color = Color.White };
        // Wheels, lights and pillars are dropped. The box spans 0.24 to 0.96 in height, and the
        // glass begins right on top of it.
        builder.Box(new Vector3(0f, 0.6f, 0f), new Vector3(1.7f, 0.72f, 4.2f));
        builder.Color = Pane;
        return builder.Prism((-1.5f, 0.96f, 0.8f), (-1.0f, 1.48f, 0.66f), (0.2f, 1.48f, 0.66f), (1.0f, 0.96f, 0.8f)).Build("Far car");
    }

    private static Mesh Van(int corners)
    {
        var builder = new MeshBuilder { Color = Color.White };
        // The roof takes its height from the collider's constant, so a change there moves the
        // drawn roof as well.
        builder.Prism(
            (-2.7f, 0.42f, 0.98f), (-2.7f, PropCollider.StreetRoofHeight, 0.94f), (0.9f, PropCollider.StreetRoofHeight, 0.94f),
            (1.35f, 2.2f, 0.93f), (1.95f, 1.35f, 0.95f), (2.6f, 1.15f, 0.93f), (2.7f, 0.42f, 0.95f));
        builder.Color = Pane;
        // These are the side windows of the cab. At their rear edge they are slightly wider than
        // the body, about 0.97 against 0.95, and so come out through its sides.
        builder.Prism((1.30f, 1.42f, 0.97f), (1.30f, 2.12f, 0.96f), (1.36f, 2.12f, 0.9f), (1.93f, 1.42f, 0.9f));
        // The windscreen runs parallel to the sloping front of the body and about 0.05 ahead of
        // it. At height 1.42 the body is at z 1.90 and the pane at 1.96. If the body's slope
        // changes, these corners must move too.
        builder.Polygon(
            new Vector3(-0.82f, 1.42f, 1.96f), new Vector3(0.82f, 1.42f, 1.96f),
            new Vector3(0.78f, 2.12f, 1.46f), new Vector3(-0.78f, 2.12f, 1.46f));
        Lights(builder, 2.68f, 0.84f, 0.7f, -2.71f, 1.0f);
        Wheels(builder, corners, 1.75f, -1.7f, 0.84f, 0.4f);
        return builder.Build("Van");
    }

    /// <summary>
    /// Front and back are places along z, and side is the distance of a lamp from the middle. The
    /// builder must have no transform set, and it is left with the iron colour of the bumpers.
    /// </summary>
    private static void Lights(MeshBuilder builder, float front, float height, float side, float back, float backHeight)
    {
        foreach (var sign in new[] { -1f, 1f })
        {
            builder.Color = Color.Hex(0xFFF4D2);
            builder.Box(new Vector3(sign * side, height, front), new Vector3(0.32f, 0.16f, 0.1f));
            builder.Color = Color.Hex(0xD8392E);
            builder.Box(new Vector3(sign * side, backHeight, back), new Vector3(0.3f, 0.16f, 0.06f));
        }

        builder.Color = Iron;
        builder.Box(new Vector3(0f, 0.44f, front + 0.02f), new Vector3(1.5f, 0.14f, 0.1f))
            .Box(new Vector3(0f, 0.46f, back), new Vector3(1.5f, 0.14f, 0.1f));
    }

    /// <summary>
    /// Each wheel is a cylinder laid on its side, with radius also serving as the height of the
    /// axle so that the tyre touches the ground. The builder's own transform is overwritten, not
    /// combined, and ends as identity.
    /// </summary>
    private static void Wheels(MeshBuilder builder, int corners, float front, float back, float side, float radius)
    {
        foreach (var z in new[] { front, back })
        {
            foreach (var sign in new[] { -1f, 1f })
            {
                // The sign in the angle turns the cylinder's upward axis outwards on both sides,
                // to +x on the right and -x on the left, so one set of offsets serves all wheels.
                // The turn must come before the move, or the wheel would swing around the car's
                // origin.
                builder.Transform = Matrix4x4.CreateRotationZ(-sign * MathF.PI / 2f) * Matrix4x4.CreateTranslation(sign * side, radius, z);
                builder.Color = Tire;
                builder.Cylinder(new Vector3(0f, -0.05f, 0f), 0.2f, radius, radius, corners);
                builder.Color = Color.Hex(0xC9CCD2);
                // The hub ends 0.02 outside the tyre. It gets two corners fewer but at least five:
                // 10 give 8, and 6 give 5.
                builder.Cylinder(new Vector3(0f, 0.14f, 0f), 0.03f, radius * 0.55f, radius * 0.5f, Math.Max(corners - 2, 5));
            }
        }

        // Without this, shapes added by the caller afterwards would be turned and moved like the
        // last wheel.
        builder.Transform = Matrix4x4.Identity;
    }
}
