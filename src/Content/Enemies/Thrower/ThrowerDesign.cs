using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Thrower;

/// <summary>The canal crew's pitcher: small, with a long-peaked cap, a ponytail and a rack of grenades across her back.</summary>
internal sealed class ThrowerDesign() : CharacterDesign(
    new HumanProportions { Height = 1.66f, Head = 1.36f, Hands = 1.35f, Feet = 1.3f, Shoulders = 0.92f, Legs = 1.04f, Torso = 0.92f },
    new HumanBuild { Waist = 0.8f, Neck = 0.76f, UpperArms = 0.82f, Forearms = 0.9f, Thighs = 0.9f, Calves = 0.86f, Bust = 0.016f })
{
    private static readonly Color Skin = SkinTones.Tan;

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(Skin)
        {
            Scalp = CanalCrew.Black, Frown = 0.8f, Smile = 0.8f, Smirk = 0.8f, Jaw = 0.86f, Nose = 0.85f, Lashes = 1.6f,
        }),
        Piece("Cap", 480,
        [
            .. Hair.Dome(0.008f).Colored(CanalCrew.Violet),
            Head.Ellipsoid(new(0f, 0.140f, 0.11f), new(0.07f, 0.012f, 0.095f), new(-8f, 0f, 0f)).Colored(CanalCrew.Lilac),
            .. Hair.Lock(new(0f, 0.14f, -0.09f), new(0f, 0.17f, -0.17f), new(0f, -0.02f, -0.22f), 0.042f).Colored(CanalCrew.Black),
        ]),
        Clothes.Top(0.010f, 0.05f, Shirt) with { Triangles = 900 },
        Clothes.Trousers(0.006f, 0.9f, p => p.Inked(CanalCrew.Black, CanalCrew.Lilac,
            Ankle.Folded(p).Position.Y - 0.3f)) with { Triangles = 640 },
        Pair("Grenades", 230,
        [
            Torso.Box(new(0.10f, -0.14f, -0.16f), new(0.22f, 0.05f, 0.05f), new(0f, 0f, 18f), 0.02f).Colored(CanalCrew.Black),
            Torso.Sphere(new(0.29f, 0.03f, -0.16f), 0.066f).Colored(Bandits.Bandana),
            Torso.Sphere(new(0.165f, -0.01f, -0.16f), 0.066f).Colored(Bandits.Bandana),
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
