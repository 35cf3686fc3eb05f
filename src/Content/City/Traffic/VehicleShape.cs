using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.City.Traffic;

/// <summary>The build of a kind of vehicle, in metres; forward is +z and the origin is on the road under its middle.</summary>
public sealed record VehicleShape(string Name, float Length, float Width, float Height, float WheelRadius, Action<MeshBuilder, Color> Body)
{
    private static readonly Color Glass = Color.Hex(0x2C4257);
    private static readonly Color Cream = Color.Hex(0xF2ECDC);
    private static readonly Color Dark = Color.Hex(0x2E3A42);

    public static readonly VehicleShape Sedan = new("Sedan", 4.3f, 1.76f, 1.5f, 0.34f, static (mesh, paint) =>
    {
        Hull(mesh, paint, 2.15f, 0.87f, waist: 0.96f);
        Cabin(mesh, paint, back: -1.55f, front: 1f, 0.82f, waist: 0.95f, roof: 1.46f, backSlope: 0.5f, frontSlope: 0.75f);
    });

    public static readonly VehicleShape Hatchback = new("Hatchback", 3.5f, 1.64f, 1.55f, 0.31f, static (mesh, paint) =>
    {
        Hull(mesh, paint, 1.75f, 0.81f, waist: 0.92f);
        Cabin(mesh, Cream, back: -1.7f, front: 0.9f, 0.77f, waist: 0.91f, roof: 1.5f, backSlope: 0.25f, frontSlope: 0.6f);
    });

    public static readonly VehicleShape Taxi = Sedan with
    {
        Name = "Taxi",
        Body = static (mesh, paint) =>
        {
            Sedan.Body(mesh, paint);
            Block(mesh, Cream, new Vector3(0f, 1.6f, -0.35f), new Vector3(0.7f, 0.18f, 0.26f));
            Block(mesh, Dark, new Vector3(0f, 0.76f, -0.2f), new Vector3(1.77f, 0.1f, 2.6f));
        },
    };

    public static readonly VehicleShape Patrol = Sedan with
    {
        Name = "Patrol",
        Body = static (mesh, paint) =>
        {
            Sedan.Body(mesh, paint);
            Block(mesh, Dark, new Vector3(0f, 1.56f, -0.35f), new Vector3(1.14f, 0.16f, 0.3f));
            Block(mesh, Color.Hex(0x2F5FB8), new Vector3(0f, 0.72f, -0.1f), new Vector3(1.77f, 0.26f, 3.4f));
        },
    };

    public static readonly VehicleShape Limousine = new("Limousine", 6.6f, 1.96f, 1.65f, 0.39f, static (mesh, paint) =>
    {
        Hull(mesh, paint, 3.3f, 0.97f, waist: 1.1f);
        Cabin(mesh, paint, back: -2.5f, front: 1.8f, 0.9f, waist: 1.09f, roof: 1.6f, backSlope: 0.4f, frontSlope: 0.6f);
        Block(mesh, Color.Hex(0xD8B04A), new Vector3(0f, 0.95f, -0.3f), new Vector3(1.97f, 0.06f, 4.8f));
        Block(mesh, Color.Hex(0x6A707C), new Vector3(0f, 0.6f, 0f), new Vector3(2.02f, 0.44f, 2.9f));
    });

    public static readonly VehicleShape Coupe = new("Coupe", 4.2f, 1.84f, 1.25f, 0.35f, static (mesh, paint) =>
    {
        Hull(mesh, paint, 2.1f, 0.91f, waist: 0.82f);
        Cabin(mesh, paint, back: -1.6f, front: 0.7f, 0.8f, waist: 0.81f, roof: 1.2f, backSlope: 0.95f, frontSlope: 0.7f);
        Block(mesh, Dark, new Vector3(0f, 0.98f, -1.95f), new Vector3(1.6f, 0.06f, 0.3f));
    });

    public static readonly VehicleShape Pickup = new("Pickup", 4.9f, 1.9f, 1.8f, 0.42f, static (mesh, paint) =>
    {
        Hull(mesh, paint, 2.45f, 0.94f, waist: 1.15f);
        Cabin(mesh, paint, back: -0.4f, front: 1.35f, 0.88f, waist: 1.14f, roof: 1.74f, backSlope: 0.08f, frontSlope: 0.5f);
        Block(mesh, Dark, new Vector3(0f, 1.12f, -1.45f), new Vector3(1.6f, 0.08f, 1.75f));
        Block(mesh, Color.Hex(0xC08A52), new Vector3(0.25f, 1.4f, -1.2f), new Vector3(0.8f, 0.5f, 0.8f));
    });

    public static readonly VehicleShape Van = new("Van", 5.2f, 1.96f, 2.4f, 0.4f, static (mesh, paint) =>
    {
        Hull(mesh, paint, 2.6f, 0.96f, waist: 1.25f);
        Cabin(mesh, paint, back: 0.7f, front: 2.05f, 0.92f, waist: 1.24f, roof: 2.05f, backSlope: 0f, frontSlope: 0.55f);
        Block(mesh, Cream, new Vector3(0f, 1.8f, -0.92f), new Vector3(1.94f, 1.2f, 3.3f));
        Block(mesh, paint, new Vector3(0f, 1.8f, -0.92f), new Vector3(1.96f, 0.3f, 2.4f));
    });

    public static readonly VehicleShape Minibus = new("Minibus", 5.4f, 1.96f, 2.2f, 0.4f, static (mesh, paint) =>
    {
        Hull(mesh, paint, 2.7f, 0.97f, waist: 1.3f);
        Cabin(mesh, Cream, back: -2.65f, front: 2.3f, 0.94f, waist: 1.29f, roof: 2.12f, backSlope: 0.12f, frontSlope: 0.4f);
    });

    private static void Block(MeshBuilder mesh, Color color, Vector3 center, Vector3 size)
    {
        mesh.Color = color;
        mesh.Box(center, size);
    }

    private static void Hull(MeshBuilder mesh, Color paint, float reach, float side, float waist)
    {
        mesh.Color = paint;
        mesh.Prism(
            (-reach + 0.05f, 0.32f, side - 0.02f), (-reach, waist - 0.1f, side - 0.02f), (-reach + 0.4f, waist, side),
            (reach - 1.05f, waist - 0.02f, side), (reach - 0.12f, waist - 0.17f, side - 0.04f), (reach, 0.34f, side - 0.05f));
    }

    private static void Cabin(
        MeshBuilder mesh, Color paint, float back, float front, float side, float waist, float roof, float backSlope, float frontSlope)
    {
        var (top, roofBack, roofFront) = (side - 0.13f, back + backSlope, front - frontSlope);
        mesh.Color = Glass;
        mesh.Prism((back, waist, side), (roofBack, roof - 0.04f, top), (roofFront, roof - 0.04f, top), (front, waist, side));
        mesh.Color = paint;
        mesh.Prism(
            (roofBack - 0.05f, roof - 0.06f, top + 0.03f), (roofBack + 0.05f, roof + 0.03f, top - 0.02f),
            (roofFront - 0.05f, roof + 0.03f, top - 0.02f), (roofFront + 0.09f, roof - 0.06f, top + 0.03f));
        var pillar = (roofBack + roofFront) / 2f;
        mesh.Prism(
            (pillar - 0.07f, waist, side + 0.015f), (pillar - 0.06f, roof - 0.04f, top + 0.015f),
            (pillar + 0.06f, roof - 0.04f, top + 0.015f), (pillar + 0.07f, waist, side + 0.015f));
    }
}
