using System.Numerics;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;

namespace Skyline.Content.City.Looks.Props;

/// <summary>Shapes for streets, squares and bridges.</summary>
internal static class StreetMeshes
{
    private static readonly Color Stone = Color.Hex(0xC9C0B2);
    private static readonly Color Bronze = Color.Hex(0x4F7F72);

    public static Mesh Kiosk()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x2F6660) };
        builder.Box(new Vector3(0f, 1.25f, -0.1f), new Vector3(2.6f, 2.5f, 1.6f));
        builder.Color = Color.Hex(0xE9DDBE);
        builder.Box(new Vector3(0f, 1.55f, 0.72f), new Vector3(2.2f, 1.1f, 0.06f));
        Color[] papers = [Color.Hex(0xD9513C), Color.Hex(0x3C6EA8), Color.Hex(0xE8A93A), Color.Hex(0x6FA05A), Color.Hex(0x8C5A8A)];
        for (var i = 0; i < papers.Length; i++)
        {
            builder.Color = papers[i];
            builder.Box(new Vector3(-0.86f + i * 0.43f, 1.45f, 0.77f), new Vector3(0.3f, 0.42f, 0.04f));
        }

        builder.Color = Color.Hex(0xD8472F);
        return builder.Box(new Vector3(0f, 2.62f, 0.1f), new Vector3(3f, 0.24f, 2.4f)).Build("Kiosk");
    }

    public static Mesh Planter()
    {
        var builder = new MeshBuilder { Color = Stone };
        builder.Box(new Vector3(0f, 0.3f, 0f), new Vector3(2.4f, 0.6f, 0.9f));
        for (var i = 0; i < 3; i++)
        {
            builder.Color = i == 1 ? Color.Hex(0xD9705A) : Color.Hex(0x6B9E48);
            builder.Ball(new Vector3(-0.75f + i * 0.75f, 0.75f, 0f), new Vector3(0.45f, 0.36f, 0.4f), 3, 6);
        }

        return builder.Build("Planter");
    }

    public static Mesh Fountain()
    {
        var builder = new MeshBuilder { Color = Stone };
        builder.Column(Vector3.Zero, 0.6f, 3.6f, 3.4f, 16);
        builder.Color = Color.Hex(0x5FB3C4);
        builder.Column(new Vector3(0f, 0.6f, 0f), 0.02f, 3f, 3f, 16);
        builder.Color = Stone;
        builder.Column(new Vector3(0f, 0.6f, 0f), 1.6f, 0.5f, 0.35f, 8).Column(new Vector3(0f, 2.1f, 0f), 0.35f, 0.4f, 1.4f, 12);
        builder.Color = Color.Hex(0xBFE6EC);
        return builder.Column(new Vector3(0f, 2.4f, 0f), 1.3f, 0.5f, 0.08f, 8).Build("Fountain");
    }

    /// <summary>A sailor of bronze who looks out for land.</summary>
    public static Mesh Statue()
    {
        var builder = new MeshBuilder { Color = Stone };
        builder.Box(new Vector3(0f, 0.25f, 0f), new Vector3(3.4f, 0.5f, 3.4f)).Box(new Vector3(0f, 1.6f, 0f), new Vector3(2f, 2.4f, 2f));
        builder.Box(new Vector3(0f, 2.9f, 0f), new Vector3(2.4f, 0.24f, 2.4f));
        builder.Color = Bronze;
        builder.Column(new Vector3(-0.24f, 3f, 0f), 1.3f, 0.2f, 0.24f, 7).Column(new Vector3(0.24f, 3f, 0.14f), 1.3f, 0.2f, 0.24f, 7);
        builder.Column(new Vector3(0f, 4f, 0.05f), 1.5f, 0.62f, 0.42f, 8).Ball(new Vector3(0f, 5.85f, 0.08f), new Vector3(0.3f, 0.36f, 0.32f), 5, 8);
        builder.Column(new Vector3(0f, 6.05f, 0.08f), 0.18f, 0.46f, 0.3f, 8);
        builder.Place = Matrix4x4.CreateRotationX(1.1f) * Matrix4x4.CreateTranslation(0.5f, 5.3f, 0.1f);
        return builder.Column(Vector3.Zero, 1.2f, 0.15f, 0.1f, 6).Build("Statue");
    }

    /// <summary>A low wall with posts, so many metres long.</summary>
    public static Mesh Railing(float length)
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x4E7C78) };
        builder.Box(new Vector3(0f, 1f, 0f), new Vector3(length, 0.1f, 0.14f)).Box(new Vector3(0f, 0.55f, 0f), new Vector3(length, 0.06f, 0.06f));
        var count = (int)(length / 3f);
        for (var i = 0; i <= count; i++)
        {
            builder.Box(new Vector3((float)i / count * length - length * 0.5f, 0.5f, 0f), new Vector3(0.16f, 1f, 0.16f));
        }

        return builder.Build("Railing");
    }
}
