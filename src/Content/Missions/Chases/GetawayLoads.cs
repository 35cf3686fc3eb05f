using System.Numerics;
using Skyline.Content.City.Traffic;
using Skyline.Content.Missions.Props;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;

namespace Skyline.Content.Missions.Chases;

/// <summary>What comes off fleeing cars, in the order in which they lose it.</summary>
internal static class GetawayLoads
{
    private static readonly Color Gold = Color.Hex(0xFFC531);
    private static readonly Color Steel = Color.Hex(0x8A90A0);
    private static readonly Color Dark = Color.Hex(0x17141F);

    /// <summary>Where a pickup's load stands.</summary>
    private static readonly Vector3 Bed = new(0f, 1.16f, -1.45f);

    private static readonly ParticleSettings Coins = new()
    {
        Shape = EffectShape.Dot, Rate = 4f, Duration = 1f, IsLooping = true, Lifetime = (0.9f, 1.4f), Speed = (2f, 4f),
        Size = (0.1f, 0.15f), Gravity = 9f, Wind = new Vector3(0f, 2f, 0f), Glow = 0.3f, Colors = new Gradient((0f, Gold), (1f, Gold)),
    };

    private static readonly ParticleSettings Broth = Coins with
    {
        Rate = 9f,
        Size = (0.12f, 0.24f),
        Glow = 0f,
        Colors = new Gradient((0f, Color.Hex(0xF0A040)), (1f, Color.Hex(0xF0A040))),
    };

    /// <summary>One without its armour shows a red seat, an engine, and a boot full of letters that nobody has opened.</summary>
    public static VehicleShape BareLimousine { get; } = VehicleShape.Limousine with
    {
        Body = static (mesh, paint) =>
        {
            VehicleShape.Limousine.Body(mesh, paint);
            mesh.Color = Dark;
            mesh.Box(new(0f, 0.72f, -0.85f), new(2.04f, 0.6f, 1.2f)).Box(new(0f, 1.05f, 2.3f), new(1.6f, 0.08f, 1.2f));
            mesh.Box(new(0f, 0.84f, -3.3f), new(1.55f, 0.42f, 0.06f));
            mesh.Color = Color.Hex(0xB03A3A);
            mesh.Box(new(0f, 0.62f, -1.1f), new(2.06f, 0.3f, 0.55f));
            mesh.Color = Steel;
            mesh.Box(new(0f, 1.1f, 2.3f), new(0.6f, 0.1f, 0.8f));
            for (var letter = 0; letter < 9; letter++)
            {
                mesh.Color = letter % 3 == 0 ? Color.Hex(0xE8D9B8) : Color.Hex(0xF6F1E6);
                mesh.Box(new(-0.62f + 0.155f * letter, 0.76f + 0.05f * (letter % 4), -3.33f), new(0.2f, 0.13f, 0.04f));
            }
        },
    };

    /// <summary>One without its rear doors.</summary>
    public static VehicleShape OpenVan { get; } = VehicleShape.Van with
    {
        Body = static (mesh, paint) =>
        {
            VehicleShape.Van.Body(mesh, paint);
            mesh.Color = Dark;
            mesh.Box(new(0f, 1.8f, -2.58f), new(1.8f, 1.06f, 0.03f));
        },
    };

    public static LoosePart[] RearDoors(Color paint) => [.. new[] { -1f, 1f }.Select(side =>
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xF2ECDC) }.Box(Vector3.Zero, new(0.9f, 1.08f, 0.06f));
        builder.Color = paint;
        builder.Box(Vector3.Zero, new(0.8f, 0.28f, 0.08f));
        builder.Color = Dark;
        return new LoosePart(
            builder.Box(new(side * -0.36f, -0.25f, -0.04f), new(0.05f, 0.2f, 0.05f)).Build("Van door"), new(side * 0.455f, 1.8f, -2.63f));
    })];

    /// <summary>Post that leaves an open boot.</summary>
    public static ParticleSettings Letters { get; } = new()
    {
        Shape = EffectShape.Shard, Rate = 16f, Duration = 1f, IsLooping = true, Lifetime = (1.6f, 2.6f), Speed = (2f, 4.5f), Spread = 50f,
        Size = (0.18f, 0.28f), Gravity = 4f, Drag = 0.8f, Spin = 260f, Colors = new Gradient((0f, Color.White), (1f, Color.Hex(0xF6E7C4))),
    };

    public static LoosePart[] Money()
    {
        MeshLods bag = BuildMoneyBag();
        Vector3[] places = [new(0f, 0.85f, 0f), new(-0.45f, 0.3f, -0.45f), new(0.45f, 0.3f, -0.4f), new(-0.5f, 0.3f, 0.4f)];
        return [.. places.Select(place => new LoosePart(bag, Bed + place, Coins))];
    }

    public static LoosePart[] TollBooth() =>
    [
        new(RoadblockMeshes.Barrier(), Bed + new Vector3(0f, 0f, -1.1f)),
        new(MissionMeshes.Barrel(), Bed + new Vector3(0.3f, 0f, 1.1f)),
        new(RoadblockMeshes.TollBooth(), Bed),
    ];

    public static LoosePart[] Soup()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xD9513C) }.Cylinder(Maths.Up * -0.4f, 0.72f, 0.42f, 0.46f, 12);
        builder.Color = Color.Hex(0xF0EBE0);
        MeshLods pot = builder.Cylinder(Maths.Up * 0.32f, 0.12f, 0.48f, 0.2f, 12).Sphere(Maths.Up * 0.48f, new(0.08f), 4, 6).Build("Pot");
        Vector3[] places = [new(0f, 1.25f, -0.2f), new(-0.45f, 0.4f, -0.5f), new(0.45f, 0.4f, -0.5f), new(-0.45f, 0.4f, 0.45f)];
        return [.. places.Select(place => new LoosePart(pot, Bed + place, Broth))];
    }

    /// <summary>The letters that keep a limousine's boot from shutting.</summary>
    public static LoosePart BootFullOfPost() => new(
        BuildLetters(), new Vector3(0f, 1.08f, -3f),
        Letters with { Speed = (0.5f, 2f), Spread = 180f, Wind = new Vector3(0f, 3f, 0f) });

    /// <summary>Heaps of letters, as they lie about once a limousine stands.</summary>
    public static LoosePart[] Post()
    {
        MeshLods heap = BuildLetters();
        return [.. Enumerable.Repeat(new LoosePart(heap, Vector3.Zero), 4)];
    }

    /// <summary>A limousine's: its doors, its bonnet and its boot.</summary>
    public static LoosePart[] Armour()
    {
        MeshLods door = BuildPlate(new Vector3(0.09f, 0.72f, 1.35f)), bonnet = BuildPlate(new Vector3(1.75f, 0.09f, 1.35f));
        return
        [
            new(door, new Vector3(-1.03f, 0.72f, -0.85f)), new(bonnet, new Vector3(0f, 1.1f, 2.3f)),
            new(door, new Vector3(1.03f, 0.72f, -0.85f)), new(BuildPlate(new Vector3(1.7f, 0.5f, 0.09f)), new Vector3(0f, 0.84f, -3.36f)),
        ];
    }

    private static Mesh BuildPlate(Vector3 size)
    {
        var builder = new MeshBuilder { Color = Steel }.Box(Vector3.Zero, size);
        builder.Color = Gold;
        return builder.Box(Vector3.Zero, (size * 1.02f) with { Y = 0.07f }).Build("Plate");
    }

    private static Mesh BuildLetters()
    {
        const int Count = 18;
        var builder = new MeshBuilder();
        for (var letter = 0; letter < Count; letter++)
        {
            var offset = new Vector3(0f, 0.025f * letter, 0.55f * (1f - letter / (float)Count));
            builder.Transform =
                Matrix4x4.CreateRotationX(0.2f) * Matrix4x4.CreateTranslation(offset) * Matrix4x4.CreateRotationY(2.4f * letter);
            builder.Color = letter % 3 == 0 ? Color.Hex(0xE8D9B8) : Color.Hex(0xF6F1E6);
            builder.Box(Vector3.Zero, new(0.5f, 0.03f, 0.34f));
            builder.Color = Color.Hex(0xB03A3A);
            builder.Box(Maths.Up * 0.015f, new(0.1f, 0.03f, 0.1f));
        }

        return builder.Build("Letters");
    }

    private static Mesh BuildMoneyBag()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xD8B47C) };
        builder.Sphere(Vector3.Zero, new(0.46f, 0.42f, 0.46f)).Cylinder(Maths.Up * 0.36f, 0.26f, 0.12f, 0.24f, 8);
        builder.Color = Gold;
        return builder.Cylinder(Maths.Up * 0.38f, 0.07f, 0.17f, 0.17f, 8).Sphere(new(0f, 0f, -0.43f), new(0.17f, 0.17f, 0.05f))
            .Build("Money bag");
    }
}
