using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Thrower;

/// <summary>The canal crew's pitcher: small, with a long-peaked cap, twin buns and a fat bag of grenades on each hip.</summary>
internal sealed class ThrowerDesign() : CharacterDesign(
    new HumanProportions { Height = 1.66f, Head = 1.36f, Hands = 1.35f, Feet = 1.3f, Shoulders = 0.92f, Legs = 1.04f, Torso = 0.92f },
    new HumanBuild { Waist = 0.8f, Neck = 0.76f, UpperArms = 0.82f, Forearms = 0.9f, Thighs = 0.9f, Calves = 0.86f, Bust = 0.016f })
{
    private static readonly Color Skin = SkinTones.Dark;

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(Skin) { Scalp = CanalCrew.Black, Frown = 0.8f, Smile = 0.8f, Smirk = 0.8f, Jaw = 0.86f, Nose = 0.85f, Lashes = 1.6f }),
        Piece("Cap", 480,
        [
            .. Hair.Dome(0.008f).Colored(CanalCrew.Violet),
            Head.Ellipsoid(new(0f, 0.140f, 0.11f), new(0.07f, 0.012f, 0.095f), new(-8f, 0f, 0f)).Colored(CanalCrew.Lilac),
            Head.Sphere(new(0.108f, 0.115f, -0.055f), 0.052f).BothSides().Colored(CanalCrew.Black),
        ]),
        Clothes.Top(0.010f, 0.05f, Shirt) with { Triangles = 900 },
        Clothes.Trousers(0.006f, 0.9f, p => p.Inked(CanalCrew.Black, CanalCrew.Lilac, Ankle.Folded(p).Position.Y - 0.3f)) with { Triangles = 640 },
        Pair("Bags", 190,
        [
            Pelvis.Cone(new(0.21f, -0.17f, -0.02f), new(0.20f, 0.02f, -0.02f), 0.075f, 0.092f, 1.2f).Colored(CanalCrew.Violet),
            Pelvis.Sphere(new(0.21f, 0.04f, 0.03f), 0.052f).Colored(Bandits.Bandana),
            Pelvis.Sphere(new(0.20f, 0.04f, -0.065f), 0.052f).Colored(Bandits.Bandana),
        ]),
        Clothes.Hands(CanalCrew.Black, Skin),
        Clothes.Boots(0.17f, 0.052f, CanalCrew.Violet, CanalCrew.Lilac),
    ];

    private Color Shirt(PaintPoint point)
    {
        var at = Torso.Folded(point).Position;
        var color = point.Inked(CanalCrew.Lilac, CanalCrew.Black, MathF.Abs(at.X - MathF.Abs(at.Y + 0.22f) * 0.6f) - 0.018f);
        return point.Inked(color, CanalCrew.Violet, Sleeve(point));
    }
}
