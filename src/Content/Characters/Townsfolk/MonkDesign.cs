using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Characters.Townsfolk;

/// <summary>A shaven monk of Heron Temple, in saffron with a red sash over one shoulder.</summary>
internal sealed class MonkDesign() : CharacterDesign(
    new HumanProportions { Height = 1.66f, Head = 1.36f, Hands = 1.2f, Feet = 1.1f, Shoulders = 0.98f, Legs = 0.9f },
    new HumanBuild { Chest = 1.08f, Waist = 1.22f, Belly = 0.04f, Hips = 1.12f, UpperArms = 1.02f })
{
    private static readonly Color Saffron = Color.Hex(0xF0A02C);
    private static readonly Color Red = Color.Hex(0xA8342C);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(SkinTones.Brown)
        {
            Frown = -0.5f, EyeSize = 0.8f, Nose = 1.05f, Jaw = 1.08f, BrowWeight = 0.8f, Smile = 0.5f, Lashes = 1.6f,
        }),
        Clothes.Top(0.02f, 0.1f, Robe, looseness: 0.03f),
        Clothes.CoatSkirt(-0.66f, 0.12f, 0f, Robe, Saffron * 0.55f),
        Piece("Belt", 200, [.. Clothes.Belt(0.03f, 0.01f, 0.05f).Colored(Red)]),
        Clothes.Trousers(0f, 0.9f, static _ => Saffron * 0.7f, 0.04f),
        Clothes.Hands(SkinTones.Brown),
        Clothes.Boots(0.05f, 0.045f, SkinTones.Brown * 0.8f, Color.Hex(0x4A3024)),
    ];

    /// <summary>The sash runs from the left shoulder to the right hip.</summary>
    private static Color Robe(PaintPoint point) =>
        point.Over(Saffron, Red, Pattern.Band(point.Position.X + point.Position.Y, 1.13f, 0.12f));
}
