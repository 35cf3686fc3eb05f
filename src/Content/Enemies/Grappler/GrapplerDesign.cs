using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Grappler;

/// <summary>A wrestler in a sky-blue singlet and ear guards, with long arms and huge hands.</summary>
internal sealed class GrapplerDesign() : CharacterDesign(
    new HumanProportions
    {
        Height = 1.8f, Head = 1.24f, Hands = 1.95f, Feet = 1.2f, Shoulders = 1.36f, Arms = 1.26f, Legs = 0.88f, Neck = 0.6f,
    },
    new HumanBuild { Waist = 0.98f, Neck = 1.3f, Shoulders = 1.26f, UpperArms = 1.3f, Forearms = 1.42f, Thighs = 1.16f })
{
    private static readonly Color Sky = Color.Hex(0x6EA8F0);
    private static readonly Color White = Color.Hex(0xF4F2EC);
    private static readonly Color Skin = SkinTones.Light;

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(Skin) { Frown = 1f, Smile = 0.6f, Teeth = 0.9f, Jaw = 1.25f, Chin = 1.25f, Scalp = Color.Hex(0xD8B058) }),
        Piece("Ear guards", 340,
        [
            Head.Ring(new(0f, 0.10f, -0.005f), new(0.084f, 0.102f), new(0.010f, 0.018f), new(90f, 0f, 0f)).Colored(White),
            Head.Above(0.06f),
            Head.Ellipsoid(new(0.092f, 0.072f, -0.004f), new(0.040f, 0.052f, 0.048f)).BothSides().Colored(Sky),
        ]),
        Clothes.Top(0.004f, 0.05f, Singlet) with { Triangles = 1300 },
        Clothes.Trousers(0f, 0.6f, p => p.Inked(p.Inked(Sky, White, SideStripe(p, 0.05f)), Skin, Knee.Folded(p).Position.Y - 0.17f)),
        Clothes.Hands(Skin),
        Clothes.Boots(0.32f, 0.068f, White, Sky * 0.5f, Sky),
    ];

    private Color Singlet(PaintPoint point)
    {
        var at = Torso.Folded(point).Position;
        var cloth = MathF.Max(MathF.Max(-Pattern.Disc(at, 0f, -0.06f, 0.10f), -Pattern.Disc(at, 0.34f, -0.10f, 0.195f)), -Sleeve(point));
        return point.Inked(point.Inked(Skin, White, cloth), Sky, cloth + 0.014f);
    }
}
