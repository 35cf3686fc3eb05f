using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Jock;

/// <summary>A top-heavy bruiser in shoulder pads and a jersey, on short legs.</summary>
internal sealed class JockDesign(Color jersey, Color trim, Color skin, bool hasHelmet) : CharacterDesign(
    new HumanProportions
    {
        Height = 2.02f, Head = 1.1f, Hands = 1.6f, Feet = 1.3f, Shoulders = 1.6f, Arms = 1.06f, Legs = 0.88f, Torso = 1.1f, Neck = 0.6f,
    },
    new HumanBuild { Waist = 1.2f, Neck = 1.35f, Shoulders = 1.22f, UpperArms = 1.5f, Forearms = 1.5f, Thighs = 1.05f })
{
    private static readonly Color Dark = Color.Hex(0x34303E);

    public static JockDesign City() => new(Color.Hex(0x7E2440), Color.Hex(0xF0E2C4), SkinTones.Tan, hasHelmet: true);

    public static JockDesign Canal() => new(CanalCrew.Violet, CanalCrew.Lilac, SkinTones.Bronze, hasHelmet: false);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(skin)
        {
            Frown = 1.2f, Smile = -0.8f, Teeth = 0.5f, Jaw = 1.35f, Chin = 1.4f, Nose = 1.2f, BrowWeight = 1.6f, Scalp = Dark,
        }),
        hasHelmet
            ? Piece("Helmet", 420,
            [
                Head.Ellipsoid(new(0f, 0.105f, -0.008f), new(0.112f, 0.118f, 0.120f)).Colored(trim),
                Head.Ellipsoid(new(0f, 0.040f, 0.090f), new(0.082f, 0.095f, 0.100f)).Carving().Colored(Dark),
            ], (p, color) => p.Inked(color, jersey, MathF.Abs(p.Position.X) - 0.028f))
            : Piece("Flat top", 200, [Head.Cone(new(0f, 0.145f, -0.008f), new(0f, 0.235f, 0f), 0.078f, 0.092f, 1.12f).Colored(Dark)]),
        Clothes.Top(0.010f, 0.03f, Jersey),
        Pair("Pads", 170,
        [
            Shoulder.Ellipsoid(new(0.028f, -0.02f, 0f), new(0.125f, 0.150f, 0.128f)).Colored(jersey),
            Shoulder.Above(-0.10f),
        ], (p, color) => p.Inked(color, trim, Pattern.Band(Shoulder.Local(p.Position).Y, -0.05f, 0.04f))),
        Clothes.Trousers(0.004f, 0.9f, p => p.Inked(hasHelmet ? trim : Dark, jersey, Ankle.Folded(p).Position.Y - 0.28f), 0.05f),
        Clothes.Hands(Dark, skin),
        Clothes.Boots(0.17f, 0.056f, Dark, trim),
    ];

    private Color Jersey(PaintPoint point)
    {
        var at = Torso.Folded(point).Position;
        var doubleZero = MathF.Abs(Pattern.Stroke(new(at.X, at.Y), new(0.062f, -0.18f), new(0.062f, -0.28f), 0.036f, 0.036f)) - 0.013f;
        return point.Inked(point.Inked(jersey, trim, doubleZero), skin,
            MathF.Max(Sleeve(point), Shoulder.Folded(point).Position.Y + 0.08f));
    }
}
