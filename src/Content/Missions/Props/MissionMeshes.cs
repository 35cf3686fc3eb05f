using System.Numerics;
using Skyline.Content.City.Looks;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.Missions.Props;

/// <summary>Meshes of the things that dress missions; each has its origin on the ground and faces +z.</summary>
internal static class MissionMeshes
{
    private static readonly Color Orange = Color.Hex(0xF08A24);
    private static readonly Color White = Color.Hex(0xF0EBE0);
    private static readonly Color Dark = Color.Hex(0x33373F);
    private static readonly Color Steel = Color.Hex(0x8C949E);
    private static readonly Color Red = Color.Hex(0xD9513C);

    public static Mesh Barrel()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x3C6EA8) }.Cylinder(Vector3.Zero, 1.1f, 0.4f, 0.4f);
        builder.Color = Dark;
        return builder.Cylinder(Maths.Up * 0.3f, 0.06f, 0.42f, 0.42f).Cylinder(Maths.Up * 0.75f, 0.06f, 0.42f, 0.42f).Build("Barrel");
    }

    /// <summary>A pole for two horns, with the box that feeds them.</summary>
    public static Mesh Loudspeaker()
    {
        var builder = new MeshBuilder { Color = Dark };
        builder.Cylinder(Vector3.Zero, 3.3f, 0.09f, 0.07f).Cylinder(Vector3.Zero, 0.14f, 0.62f, 0.5f);
        builder.Color = Color.Hex(0x3C6EA8);
        return builder.Box(new(0f, 0.55f, 0f), new Vector3(0.8f, 0.8f, 0.6f)).Build("Loudspeaker");
    }

    /// <summary>Flared along y, from the pole outward.</summary>
    public static Mesh Horn()
    {
        var builder = new MeshBuilder { Color = Steel }.Cylinder(Maths.Up * -0.45f, 0.45f, 0.24f, 0.24f, 12);
        builder.Color = Red;
        builder.Cylinder(Vector3.Zero, 0.6f, 0.14f, 0.26f, 14).Cylinder(Maths.Up * 0.6f, 0.35f, 0.26f, 0.66f, 14);
        builder.Color = White;
        builder.Cylinder(Maths.Up * 0.95f, 0.07f, 0.7f, 0.74f, 14);
        builder.Color = Dark;
        builder.Cylinder(Maths.Up * 1.02f, 0.01f, 0.6f, 0.6f, 14);
        builder.Color = Steel;
        return builder.Cylinder(Maths.Up * 1.02f, 0.08f, 0.2f, 0.1f, 10).Build("Horn");
    }

    /// <summary>A copper still with a chimney that ends 3.2 m up.</summary>
    public static Mesh FogStill()
    {
        var builder = new MeshBuilder { Color = Dark }.Cylinder(Vector3.Zero, 0.5f, 1f, 0.9f);
        builder.Color = Color.Hex(0xC2713A);
        builder.Sphere(Maths.Up * 1.3f, new Vector3(1f)).Cylinder(Maths.Up * 2.1f, 0.8f, 0.3f, 0.2f);
        builder.Cylinder(Maths.Up * 2.9f, 0.3f, 0.2f, 0.45f);
        builder.Color = Color.Hex(0x8FD46A);
        return builder.Cylinder(Maths.Up * 1.2f, 0.2f, 1.03f, 1.03f).Build("Fog still");
    }

    /// <summary>Bronze, in a red frame with a roof, and with a broad ribbon round it, as it has been sold.</summary>
    public static Mesh Bell()
    {
        var bronze = Color.Hex(0xC08E3C);
        var builder = new MeshBuilder { Color = Red };
        foreach (var side in new[] { -1.35f, 1.35f })
        {
            builder.Cylinder(new(side, 0f, 0f), 3.1f, 0.13f, 0.11f);
        }

        builder.Box(new(0f, 2.75f, 0f), new(3.1f, 0.2f, 0.22f));
        builder.Color = Color.Hex(0x2F6E62);
        builder.Prism((-0.8f, 3.05f, 1.9f), (0f, 3.55f, 1.6f), (0.8f, 3.05f, 1.9f));
        builder.Color = bronze;
        builder.Cylinder(Maths.Up * 0.75f, 0.25f, 0.78f, 0.7f, 14).Cylinder(Maths.Up, 1.1f, 0.7f, 0.58f, 14)
            .Sphere(Maths.Up * 2.1f, new(0.58f, 0.34f, 0.58f));
        builder.Color = bronze * 0.6f;
        builder.Cylinder(Maths.Up * 1.85f, 0.07f, 0.61f, 0.61f, 14).Bar(Maths.Up * 2.35f, Maths.Up * 2.75f, 0.12f);
        builder.Color = Color.Hex(0x7A4AA0);
        builder.Cylinder(Maths.Up * 1.3f, 0.24f, 0.7f, 0.68f, 14);
        foreach (var side in new[] { -1f, 1f })
        {
            builder.Sphere(new(side * 0.24f, 1.44f, 0.74f), new(0.24f, 0.16f, 0.09f)).Bar(
                new(side * 0.05f, 1.4f, 0.76f), new(side * 0.24f, 0.85f, 0.84f), 0.12f);
        }

        return builder.Build("Bell");
    }

    /// <summary>A large one on two posts.</summary>
    public static Mesh Board()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xB98A58) };
        builder.Box(new(-1.7f, 1.8f, 0f), new(0.16f, 3.6f, 0.16f)).Box(new(1.7f, 1.8f, 0f), new(0.16f, 3.6f, 0.16f));
        builder.Color = Dark;
        return builder.Box(new(0f, 2.2f, 0.03f), new(3.8f, 2.6f, 0.1f)).Build("Board");
    }

    /// <summary>Six pipes stacked along x.</summary>
    public static Mesh Pipes()
    {
        var builder = new MeshBuilder();
        for (var row = 0; row < 3; row++)
        {
            for (var i = 0; i < 3 - row; i++)
            {
                builder.Color = Steel * (0.85f + 0.1f * ((row + i) % 3));
                builder.Transform = Matrix4x4.CreateRotationZ(MathF.PI * 0.5f)
                    * Matrix4x4.CreateTranslation(2.5f, 0.3f + row * 0.52f, (i + row * 0.5f - 1f) * 0.6f);
                builder.Cylinder(Vector3.Zero, 5f, 0.3f, 0.3f, 8);
            }
        }

        return builder.Build("Pipes");
    }

    /// <summary>Two decks along x, 8 m long.</summary>
    public static Mesh Scaffold()
    {
        var builder = new MeshBuilder();
        for (var x = -4f; x <= 4f; x += 2f)
        {
            builder.Color = Steel;
            foreach (var z in new[] { -0.6f, 0.6f })
            {
                builder.Bar(new(x, 0f, z), new(x, 5.6f, z), 0.08f);
            }

            if (x < 4f)
            {
                builder.Bar(new(x, 0f, 0.6f), new(x + 2f, 2.2f, 0.6f), 0.05f).Bar(new(x + 2f, 2.3f, 0.6f), new(x, 4.5f, 0.6f), 0.05f);
            }
        }

        foreach (var deck in new[] { 2.2f, 4.4f })
        {
            builder.Color = Color.Hex(0xC99A5B);
            builder.Box(new(0f, deck, 0f), new Vector3(8.3f, 0.08f, 1.3f));
            builder.Color = Orange;
            builder.Box(new(0f, deck + 1f, 0.62f), new Vector3(8.2f, 0.08f, 0.06f));
            builder.Box(new(0f, deck + 0.16f, 0.62f), new Vector3(8.2f, 0.24f, 0.04f));
        }

        return builder.Build("Scaffold");
    }

    /// <summary>On a pole, with its origin where a hand holds it.</summary>
    public static Mesh Hook()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x8A5C38) }.Bar(new(0f, -0.25f, 0f), new(0f, 0.9f, 0f), 0.06f);
        builder.Color = Color.Hex(0xC4D8EE);
        return builder.Bar(new(0f, 0.88f, 0f), new(0f, 1.15f, 0.06f), 0.05f).Bar(new(0f, 1.15f, 0.06f), new(0f, 1.24f, 0.24f), 0.05f)
            .Bar(new(0f, 1.24f, 0.24f), new(0f, 1.12f, 0.38f), 0.05f)
            .Bar(new(0f, 1.12f, 0.38f), new(0f, 0.96f, 0.32f), 0.035f).Build("Hook");
    }

    /// <summary>A beam along x with three hooks, for whatever has been caught.</summary>
    public static Mesh HookRack()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x8A5C38) }.Box(new(0f, 4f, 0f), new(6.8f, 0.22f, 0.22f));
        foreach (var side in new[] { -3.2f, 3.2f })
        {
            builder.Bar(new(side, 0f, 0.9f), new(side, 4f, 0f), 0.2f).Bar(new(side, 0f, -0.9f), new(side, 4f, 0f), 0.2f);
        }

        builder.Color = Steel;
        for (var x = -1.9f; x < 2f; x += 1.9f)
        {
            builder.Bar(new(x, 4f, 0f), new(x, 3.45f, 0f), 0.05f).Bar(new(x, 3.45f, 0f), new(x, 3.25f, -0.18f), 0.07f)
                .Bar(new(x, 3.25f, -0.18f), new(x, 3.4f, -0.32f), 0.07f);
        }

        return builder.Build("Hook rack");
    }

    /// <summary>On tracks, its bucket on the ground ahead.</summary>
    public static Mesh Digger()
    {
        var yellow = Color.Hex(0xF2B632);
        var builder = new MeshBuilder { Color = Dark };
        foreach (var side in new[] { -1f, 1f })
        {
            builder.Box(new(side * 0.95f, 0.4f, 0f), new Vector3(0.5f, 0.8f, 3f));
        }

        builder.Color = yellow;
        builder.Box(new(0f, 1.3f, -0.4f), new Vector3(2.1f, 0.9f, 2.4f)).Box(new(-0.5f, 2.65f, 0.1f), new Vector3(1f, 0.1f, 1.3f));
        builder.Bar(new(0.5f, 1.5f, 0.6f), new(0.5f, 3.7f, 2.6f), 0.3f).Bar(new(0.5f, 3.7f, 2.6f), new(0.5f, 1.3f, 4f), 0.24f);
        builder.Color = Color.Hex(0x2C4257);
        builder.Box(new(-0.5f, 2.15f, 0.1f), new Vector3(0.94f, 0.95f, 1.2f));
        builder.Color = Steel;
        return builder.Box(new(0.5f, 0.85f, 3.9f), new Vector3(1.1f, 0.9f, 0.7f)).Build("Digger");
    }

    public static Mesh SandHeap()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xE2C07A) }.Cylinder(Vector3.Zero, 0.8f, 1.9f, 1.1f, 9);
        builder.Color = Color.Hex(0xEBCD8C);
        return builder.Cylinder(Maths.Up * 0.8f, 0.6f, 1.1f, 0.15f, 9).Build("Sand heap");
    }

    /// <summary>A rope along x with sheets on it; the origin is its lowest point.</summary>
    public static Mesh WashingLine()
    {
        const int sheets = 15;
        uint[] colors = [0xF4EEDC, 0xD9483B, 0x63C8FF, 0xFFC531];
        var builder = new MeshBuilder();
        for (var i = -sheets; i <= sheets; i++)
        {
            builder.Color = Color.Hex(0x4A3C30);
            builder.Bar(Rope(i - 0.5f), Rope(i + 0.5f), 0.12f);
            if (Math.Abs(i) == sheets)
            {
                builder.Bar(Rope(i), Rope(i) - Vector3.UnitY * 9f, 0.3f);
            }
            else if (i != 0)
            {
                var drop = new Vector3(0f, -1.6f - (i & 1) * 0.8f, 0.3f);
                builder.Color = Color.Hex(colors[i & 3]);
                builder.DoubleSidedPolygon(Rope(i - 0.35f), Rope(i + 0.35f), Rope(i + 0.35f) + drop, Rope(i - 0.35f) + drop);
            }
        }

        return builder.Build("Washing line");

        static Vector3 Rope(float sheet) => new(sheet * 3.3f, sheet * sheet * 0.016f, 0f);
    }
}
