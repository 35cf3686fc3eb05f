using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Bazooka;

/// <summary>A round, short gunner in a steel helmet, with two spare rockets on his back.</summary>
internal sealed class BazookaDesign() : CharacterDesign(
    new HumanProportions
    {
        Height = 1.72f, Head = 1.34f, Hands = 1.5f, Feet = 1.4f, Shoulders = 1.3f, Hips = 1.3f, Legs = 0.74f, Neck = 0.45f,
    },
    new HumanBuild
    {
        Waist = 1.85f, Belly = 0.06f, Neck = 1.35f, Shoulders = 1.1f, UpperArms = 1.35f, Forearms = 1.4f, Thighs = 1.2f, Calves = 1.2f,
    })
{
    private static readonly Color Rust = Color.Hex(0x96562E);
    private static readonly Color Drab = Color.Hex(0x62664A);
    private static readonly Color Skin = SkinTones.Pale;

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(Skin) { Frown = 1.1f, Smile = 0.8f, Teeth = 1f, Jaw = 1.4f, Nose = 1.4f, Stubble = 0.7f, Blush = 0.6f }),
        Piece("Helmet", 300,
        [
            .. Hair.Dome(0.020f, 0.134f).Colored(Drab),
            Head.Ellipsoid(new(0f, 0.126f, -0.006f), new(0.14f, 0.014f, 0.15f), new(-11f, 0f, 0f)).Colored(Drab),
        ]),
        Clothes.Top(0.010f, 0.02f, Shirt),
        Clothes.Trousers(0.014f, 0.7f, _ => Drab, 0.04f) with { Triangles = 560 },
        Pair("Rockets", 240,
        [
            Torso.Cone(new(0.08f, -0.42f, -0.23f), new(0.19f, 0.16f, -0.2f), 0.045f, 0.04f).Colored(Drab),
            Torso.Capsule(new(0.195f, 0.19f, -0.2f), new(0.235f, 0.39f, -0.19f), 0.076f, 0.012f).Colored(Bandits.Bandana),
        ]),
        Clothes.Hands(Bandits.Dark, Skin),
        Clothes.Boots(0.22f, 0.08f, Bandits.Dark, Rust),
    ];

    private Color Shirt(PaintPoint point)
    {
        var at = Torso.Folded(point).Position;
        var color = point.Inked(Rust, Bandits.Dark, Pattern.Band(at.X + at.Y * 0.8f, -0.15f, 0.06f));
        return point.Inked(point.Inked(color, Bandits.Bandana, Neckline(point, 0.16f, 0.15f)), Skin, Sleeve(point) + 0.09f);
    }
}
