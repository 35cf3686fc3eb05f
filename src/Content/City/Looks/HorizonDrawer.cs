/*
 * Scatters 26 hills and 90 plain boxes in rings around the origin. Draw picks a place with Around
 * and hands each shape to the canvas through Put. Both loops take their numbers from the given
 * random source, so its state on entry decides the layout.
 */
using System.Numerics;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;

namespace Skyline.Content.City.Looks;

/// <summary>Shows what nobody reaches: hills and towns on the far shores.</summary>
internal sealed class HorizonDrawer(Canvas canvas, Random random)
{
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
            // Even houses fall in shares 0.05 to 0.35 of the circle and odd ones in 0.6 to 0.9,
            // which leaves gaps between the two towns.
            var place = Around(random.NextSingle() * 0.3f + (i % 2 == 0 ? 0.05f : 0.6f), 1750f + random.NextSingle() * 160f);
            Put(_house, canvas.Plain, place with { Y = height * 0.5f - 5f }, new Vector3(34f, height, 34f), Color.Hex(0x9AA1A8));
        }
    }

    /// <summary>
    /// Share 0 points along +Z and 0.25 along +X.
    /// </summary>
    private static Vector3 Around(float share, float distance)
    {
        var (sin, cos) = MathF.SinCos(share * MathF.Tau);
        return new Vector3(sin * distance, 0f, cos * distance);
    }

    private void Put(MeshLevels shape, Material material, Vector3 place, Vector3 size, Color tint) =>
        canvas.Set.Add(shape, material, Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(place), tint, castsShadow: false);
}
