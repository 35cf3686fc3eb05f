using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Bosses.Dravmor;

/// <summary>
/// A duellist: a plumed hat with a wide brim, a pointed grey beard, a black coat lined with crimson, cuffed boots and a scabbard.
/// </summary>
internal sealed class DravmorDesign() : CharacterDesign(
    new HumanProportions { Height = 2.08f, Head = 1.18f, Hands = 1.3f, Feet = 1.15f, Shoulders = 1.2f, Legs = 1.14f, Torso = 0.96f },
    new HumanBuild { Waist = 0.84f, Neck = 0.9f, Hips = 0.9f, Thighs = 0.9f, Calves = 0.9f })
{
    private static readonly Color Ink = Color.Hex(0x3A3452);
    private static readonly Color Crimson = Color.Hex(0xC01E44);
    private static readonly Color Silver = Color.Hex(0xD4D8E2);
    private static readonly Color Lace = Color.Hex(0xFAF6F0);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(SkinTones.Dark)
        {
            Eyes = Color.Hex(0xB8862E), Brows = Silver, Scalp = Silver * 0.8f, Jaw = 0.94f, Nose = 1.1f, Frown = 0.9f, Smile = 0.1f,
            Smirk = 0.9f,
        }),
        Piece("Hat", 640,
        [
            Head.Cone(new(0f, 0.145f, -0.006f), new(0.01f, 0.25f, -0.012f), 0.092f, 0.072f, 1.12f).Colored(Ink),
            Head.Ellipsoid(new(0f, 0.158f, -0.006f), new(0.235f, 0.016f, 0.215f), new(-12f, 0f, -13f)).Colored(Ink),
            .. Hair.Lock(new(-0.07f, 0.20f, 0.04f), new(-0.13f, 0.31f, -0.06f), new(-0.25f, 0.30f, -0.22f), 0.048f).Colored(Crimson),
            Head.Capsule(new(0f, -0.012f, 0.066f), new(0f, -0.075f, 0.088f), 0.020f, 0.006f).Colored(Silver),
        ]),
        Clothes.Top(0.012f, 0.11f, Doublet),
        Clothes.CoatSkirt(-0.48f, 0.17f, 0.24f, p => p.Inked(Ink, Silver, Pelvis.Local(p.Position).Y + 0.445f), Crimson),
        Clothes.Trousers(0.004f, 0.3f, _ => Silver * 0.7f) with { Triangles = 440 },
        Pair("Shoulder plates", 90, [Shoulder.Cone(new(0.01f, 0.035f, 0f), new(0.03f, -0.09f, 0f), 0.05f, 0.108f).Colored(Silver)]),
        Pair("Cuffs", 70, [Wrist.Cone(new(0f, 0f, 0f), new(0f, 0.17f, 0f), 0.052f, 0.092f).Colored(Ink)]),
        Clothes.Hands(Ink),
        Clothes.Boots(0.52f, 0.098f, Ink, Silver, Crimson),
        Piece("Scabbard", 300,
        [
            .. Clothes.Belt(0.028f, 0.10f, 0.16f).Colored(Ink),
            Pelvis.Capsule(new(-0.175f, 0.10f, 0.135f), new(-0.50f, -0.50f, -0.38f), 0.022f, 0.014f).Colored(Crimson),
            Pelvis.Sphere(new(-0.175f, 0.10f, 0.135f), 0.032f).Colored(Silver),
        ]),
    ];

    private Color Doublet(PaintPoint point)
    {
        var color = point.Inked(point.Inked(Ink, Silver, Neckline(point, 0.62f, 0.125f)), Crimson, Neckline(point, 0.55f, 0.10f));
        return point.Inked(color, Lace, Neckline(point, 0.19f, 0.085f));
    }
}
