using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Characters.Ombry;

/// <summary>A small lady with a silver bun, a plum cardigan and a headset that she never takes off.</summary>
internal sealed class OmbryDesign() : CharacterDesign(
    new HumanProportions { Height = 1.62f, Head = 1.36f, Hands = 1.15f, Feet = 1.05f, Shoulders = 0.9f, Legs = 0.94f },
    new HumanBuild { Waist = 1.08f, Hips = 1.14f, Neck = 0.8f, Shoulders = 0.9f, UpperArms = 0.92f, Forearms = 0.86f, Bust = 0.026f })
{
    private static readonly Color Silver = Color.Hex(0xD8D6DC);
    private static readonly Color Plum = Color.Hex(0x8A3F6E);
    private static readonly Color Blouse = Color.Hex(0xF4EEDC);
    private static readonly Color Tweed = Color.Hex(0x4F6258);
    private static readonly Color Amber = Color.Hex(0xF2A72E);
    private static readonly Color Dark = Color.Hex(0x2E3238);

    public override IEnumerable<BodyPiece> Pieces()
    {
        yield return HeadWith(new Face(SkinTones.Dark)
        {
            Brows = Silver * 0.9f, Scalp = Silver * 0.9f, Lipstick = Color.Hex(0xB0505A), Blush = 0.3f, Jaw = 0.9f, Chin = 0.88f,
            Nose = 1.1f, Frown = -0.25f, BrowWeight = 0.8f, Smile = 0.4f, Smirk = 0.5f, Lashes = 1.4f,
        });
        yield return Piece("Hair", 500, [.. Hair.Cap(0.014f).Append(Head.Sphere(new(0f, 0.215f, -0.06f), 0.056f)).Colored(Silver)]);
        yield return Piece(
            "Headset", 420,
            [
                Head.Ellipsoid(new(0.092f, 0.065f, 0f), new(0.02f, 0.036f, 0.032f)).Colored(Amber),
                Head.Cone(new(0.098f, 0.045f, 0.01f), new(0.08f, -0.002f, 0.078f), 0.005f, 0.005f).Colored(Dark),
                Head.Cone(new(0.08f, -0.002f, 0.078f), new(0.054f, -0.012f, 0.102f), 0.005f, 0.005f).Colored(Dark),
                Head.Sphere(new(0.049f, -0.012f, 0.106f), 0.014f).Colored(Amber),
            ]);
        yield return Clothes.Top(0.018f, 0.1f, Cardigan);
        yield return Clothes.CoatSkirt(-0.58f, 0.08f, 0f, static _ => Tweed, Tweed * 0.5f);
        yield return Clothes.Trousers(0f, 0.93f, static _ => Tweed * 0.7f, 0.04f);
        yield return Clothes.Hands(SkinTones.Dark);
        yield return Clothes.Boots(0.14f, 0.048f, Color.Hex(0x5A3C2A), Dark);
    }

    private Color Cardigan(PaintPoint point) =>
        point.Inked(
            point.Over(Plum, Plum * 0.85f, Pattern.Stripes(point.Position.X, 0.04f, 0.012f)), Blouse, Neckline(point, 0.24f, 0.075f));
}
