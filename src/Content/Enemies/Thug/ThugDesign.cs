using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Thug;

/// <summary>A hooded brawler in his gang's colour, with taped fists and wide trousers.</summary>
internal sealed class ThugDesign(Color gang, Color skin) : CharacterDesign(
    new HumanProportions { Height = 1.74f, Head = 1.3f, Hands = 1.5f, Feet = 1.3f, Shoulders = 1.18f, Legs = 0.94f, Neck = 0.55f },
    new HumanBuild { Waist = 1.08f, Shoulders = 1.1f, UpperArms = 1.08f, Forearms = 1.22f })
{
    public static readonly Color Red = Color.Hex(0xB42A34);
    public static readonly Color Green = Color.Hex(0x1C6644);
    public static readonly Color Blue = Color.Hex(0x3C4CB4);

    private static readonly Color Tape = Color.Hex(0xF0E8D8);
    private static readonly Color Charcoal = Color.Hex(0x403E4A);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(skin) { Stubble = 0.6f, Jaw = 1.1f, Nose = 1.15f, Smile = -0.7f, Teeth = 0.6f, Frown = 1.1f, BrowWeight = 1.4f }),
        Piece("Hood", 520,
        [
            Head.Capsule(new(0f, 0.13f, -0.06f), new(0f, 0.07f, -0.19f), 0.07f, 0.02f).Colored(gang),
            .. Hair.Hood(gang, gang * 0.45f),
        ]),
        Clothes.Top(0.016f, 0f, Hoodie),
        Clothes.Trousers(0.028f, 0.8f, p => p.Over(Charcoal, gang, SideStripe(p, 0.03f)), 0.02f),
        Clothes.Hands(Tape, skin),
        Clothes.Boots(0.20f, 0.062f, gang * 0.7f, Tape, toe: Tape),
    ];

    private Color Hoodie(PaintPoint point)
    {
        var at = Torso.Folded(point).Position;
        var cross = MathF.Max(MathF.Abs(at.X - MathF.Abs(at.Y + 0.22f)) - 0.020f, at.X - 0.075f);
        var color = point.Inked(point.Inked(gang, gang * 0.6f, Pelvis.Local(point.Position).Y - 0.05f), Tape, cross);
        return point.Inked(color, point.Inked(skin, Tape, Wrist.Folded(point).Position.Y - 0.15f), Sleeve(point) + 0.01f);
    }
}
