using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Punk;

/// <summary>A lanky sprinter with a tall pink mohawk and spiked shoulders.</summary>
internal sealed class PunkDesign() : CharacterDesign(
    new HumanProportions
    {
        Height = 1.8f, Head = 1.26f, Hands = 1.35f, Feet = 1.45f, Shoulders = 0.98f, Legs = 1.16f, Torso = 0.9f, Neck = 1.2f,
    },
    new HumanBuild { Waist = 0.78f, Hips = 0.84f, Neck = 0.78f, UpperArms = 0.76f, Forearms = 0.84f, Thighs = 0.72f, Calves = 0.76f })
{
    private static readonly Color Pink = Color.Hex(0xFF3C9C);
    private static readonly Color Black = Color.Hex(0x302C3A);
    private static readonly Color Steel = Color.Hex(0xD0D4DC);
    private static readonly Color Skin = SkinTones.Pale;

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(Skin) { Frown = 0.9f, Smile = 1f, Teeth = 1f, Jaw = 0.9f, Lashes = 1.8f, Eyes = Color.Hex(0x4A7A8C) }),
        Piece("Mohawk", 400, [.. Hair.Mohawk(0.15f).Colored(Pink)]),
        Clothes.Top(0.008f, 0.05f, p => p.Inked(p.Inked(Black, Pink, Neckline(p, 0.9f, 0.07f)), Skin, Sleeve(p))),
        Pair("Spikes", 130,
        [
            Shoulder.Ellipsoid(new(0.012f, -0.01f, 0f), new(0.06f, 0.07f, 0.064f)).Colored(Black),
            Shoulder.Capsule(new(0.04f, 0.01f, 0f), new(0.15f, 0.07f, 0f), 0.026f, 0.007f).Colored(Steel),
            Shoulder.Capsule(new(0.04f, -0.04f, 0f), new(0.16f, -0.05f, 0f), 0.026f, 0.007f).Colored(Steel),
        ]),
        Clothes.Trousers(0f, 0.6f, p => p.Over(Pink * 0.75f, Black, Pattern.Stripes(p.Position.Y, 0.11f, 0.05f))),
        Clothes.Hands(Black, Skin),
        Clothes.Boots(0.36f, 0.066f, Black, Steel),
    ];
}
