using System.Numerics;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;

namespace Skyline.Content.City.Looks;

/// <summary>Shows what nobody reaches: hills and towns on the far shores, and clouds.</summary>
internal sealed class HorizonDrawer(Canvas canvas, Material clouds, Random random)
{
    private readonly MeshLevels _puff = new(new MeshBuilder().Ball(Vector3.Zero, Vector3.One, 5, 9).Build("Puff"));
    private readonly MeshLevels _hill = new(new MeshBuilder().Ball(Vector3.Zero, Vector3.One, 6, 10).Build("Hill"));
    private readonly MeshLevels _house = new(MeshBuilder.UnitBox());

    public void Draw()
    {
        for (var i = 0; i < 26; i++)
        {
            var place = Around(i / 26f, 2100f + random.NextSingle() * 700f);
            Put(_hill, canvas.Plain, place, new Vector3(360f, 60f + random.NextSingle() * 130f, 360f), Color.Hex(0x5E7F62));
        }

        for (var i = 0; i < 90; i++)
        {
            var height = 30f + random.NextSingle() * 110f;
            var place = Around(random.NextSingle() * 0.3f + (i % 2 == 0 ? 0.05f : 0.6f), 1750f + random.NextSingle() * 160f);
            Put(_house, canvas.Plain, place with { Y = height * 0.5f - 5f }, new Vector3(34f, height, 34f), Color.Hex(0x9AA1A8));
        }

        for (var i = 0; i < 15; i++)
        {
            DrawCloud(Around((i + random.NextSingle() * 0.6f) / 15f, 1500f + random.NextSingle() * 1300f) with { Y = 380f + random.NextSingle() * 520f });
        }
    }

    private static Vector3 Around(float share, float distance)
    {
        var (sin, cos) = MathF.SinCos(share * MathF.Tau);
        return new Vector3(sin * distance, 0f, cos * distance);
    }

    private void DrawCloud(Vector3 place)
    {
        var along = Vector3.Normalize(Vector3.Cross(place, Vector3.UnitY));
        var size = 70f + random.NextSingle() * 80f;
        for (var i = -3; i <= 3; i++)
        {
            var share = 1f - MathF.Abs(i) * 0.2f;
            var puff = size * share * (0.7f + random.NextSingle() * 0.5f);
            Put(_puff, clouds, place + along * (i * size * 0.75f) + Vector3.UnitY * puff * 0.3f, new Vector3(puff * 1.2f, puff * 0.5f, puff * 1.2f), Color.White);
        }
    }

    private void Put(MeshLevels shape, Material material, Vector3 place, Vector3 size, Color tint) =>
        canvas.Set.Add(shape, material, Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(place), tint, castsShadow: false);
}
