using System.Numerics;
using Skyline.Combat.Loot;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.World.LootBoxes;

namespace Skyline.Content.City.LootBoxes;

/// <summary>Builds graffiti: a chalk sketch on a hoarding, and the painted picture that replaces it.</summary>
internal sealed class GraffitiModel
{
    private const int Resolution = 192;

    private static readonly GraffitiLootBoxConfig Timing = new(TimeToStart: 0.6f);
    private static readonly Color Ink = Color.Hex(0x0A0E24);
    private static readonly Color[] Paints = [Color.Hex(0xFF6A4D), Color.Hex(0xFFD23A), Color.Hex(0x2BE0BF), Color.Hex(0xA27BFF)];

    // Closed outlines as pairs of x and y in percent: a star, a heart, a paper boat and a crown.
    private static readonly int[][] Motifs =
    [
        [50, 16, 59, 41, 85, 42, 64, 58, 72, 83, 50, 68, 28, 83, 36, 58, 15, 42, 41, 41],
        [50, 82, 22, 54, 18, 38, 26, 26, 40, 25, 50, 37, 60, 25, 74, 26, 82, 38, 78, 54],
        [14, 54, 34, 54, 50, 22, 66, 54, 86, 54, 70, 76, 30, 76],
        [24, 74, 17, 32, 37, 50, 50, 24, 63, 50, 83, 32, 76, 74],
    ];

    private static readonly ParticleSettings Mist = new()
    {
        Shape = EffectShape.Puff, Rate = 40f, Duration = 0.65f, Lifetime = (0.5f, 0.8f), Speed = (0.8f, 2.2f), Size = (0.7f, 1.3f),
        Colors = new Gradient((0f, Paints[1]), (0.5f, Paints[0].WithAlpha(0.8f)), (1f, Paints[3].WithAlpha(0f))),
    };

    private readonly Material _wood = new("Hoarding");
    private readonly MeshLods _hoarding = CreateHoarding();
    private readonly (Texture Sketch, Texture Painted)[] _pictures =
        [.. Motifs.Select(static (_, index) => (Draw("Sketch", index, Sketch), Draw("Graffiti", index, Paint)))];

    public GraffitiLootBox AddTo(SceneObject wall, int id)
    {
        var (sketch, painted) = _pictures[id % _pictures.Length];
        var front = new Vector3(0f, 1.6f, 0.5f);
        var spray = new SceneObject("Spray", wall) { LocalPosition = front, IsActive = false };
        spray.Add(new ParticleEffect(Mist));
        wall.Add(new MeshRenderer(_hoarding, _wood) { OutlineWidth = 0.014f, CastsShadow = false });
        return wall.Add(new GraffitiLootBox
        {
            Id = id, Config = Timing, Spray = spray, OpenSound = LootSounds.SprayPaint,
            NotCollectedState = AddPicture(wall, sketch), CollectedState = AddPicture(wall, painted),
            Collider = wall.Add(new SphereCollider { IsTrigger = true, Radius = 1.6f }),
            LootDropper = new SceneObject("Coins", wall) { LocalPosition = front }.Add<LootDropper>(),
        });
    }

    private static Mesh CreateHoarding()
    {
        var mesh = new MeshBuilder();
        for (var plank = -3; plank <= 3; plank++)
        {
            var (color, height) = plank % 2 == 0 ? (0x7C6450u, 3.2f) : (0x6C5746u, 3.1f);
            mesh.Color = Color.Hex(color);
            mesh.Box(new Vector3(plank * 0.52f, height / 2f, 0.08f), new Vector3(0.52f, height, 0.16f));
        }

        return mesh.Build("Hoarding");
    }

    private static SceneObject AddPicture(SceneObject wall, Texture texture)
    {
        var picture = new SceneObject(texture.Name, wall) { LocalPosition = new Vector3(0f, 1.65f, 0.2f) };
        picture.Add(new WorldSprite { Texture = texture, IsFixed = true, Size = new Vector2(3.1f) });
        return picture;
    }

    private static Texture Draw(string name, int motif, Action<TexturePainter, int> draw) =>
        new($"{name} {motif}", Resolution, Resolution, () =>
        {
            var painter = new TexturePainter(new Texture(name, Resolution, Resolution));
            draw(painter, motif);
            return painter.Texture.Pixels;
        });

    private static void Sketch(TexturePainter painter, int motif)
    {
        Trace(painter, motif, 8f, Ink.WithAlpha(0.6f));
        Trace(painter, motif, 4f, Color.White);
    }

    private static void Paint(TexturePainter painter, int motif)
    {
        const float middle = Resolution / 2f;
        for (var blot = 0; blot < 9; blot++)
        {
            var (sin, cos) = MathF.SinCos(blot * 2.4f + motif);
            var radius = 26f + blot % 3 * 6f;
            painter.Ellipse(middle + sin * 54f, middle + cos * 48f, radius, radius, Paints[(motif + 2 + blot % 2) % Paints.Length]);
        }

        painter.Ellipse(middle, middle, 58f, 54f, Paints[(motif + 2) % Paints.Length]);
        Trace(painter, motif, 18f, Ink);
        Trace(painter, motif, 10f, Paints[motif]);
    }

    private static void Trace(TexturePainter painter, int motif, float thickness, Color color)
    {
        Vector2[] corners = [.. Motifs[motif].Chunk(2).Select(static point => new Vector2(point[0], point[1]) * (Resolution / 100f))];
        for (var i = 0; i < corners.Length; i++)
        {
            painter.Line(corners[i], corners[(i + 1) % corners.Length], thickness, color);
        }
    }
}
