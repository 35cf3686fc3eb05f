using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Enemies.Bosses.Dravmor;

/// <summary>A duellist in lacquered plates over a long coat, with finned shoulders and grey hair combed back.</summary>
internal sealed class DravmorDesign() : CharacterDesign(
    new HumanProportions { Height = 2.08f, Head = 0.98f, Hands = 1.1f, Feet = 1.06f, Shoulders = 1.16f, Legs = 1.06f },
    new HumanBuild { Waist = 0.92f, Neck = 0.95f, Hips = 0.94f })
{
    private static readonly Color Ink = Color.Hex(0x2A2833);
    private static readonly Color Lacquer = Color.Hex(0x4A3A52);
    private static readonly Color Blood = Color.Hex(0xC8452E);
    private static readonly Color Silver = Color.Hex(0xA8ADB4);
    private static readonly Color Ash = Color.Hex(0x8E8C90);

    public override IEnumerable<BodyPiece> Pieces()
    {
        var hair = new Hair(Head);
        var waist = Skeleton[Hips].Y / Anatomy.Scale + 0.05f;
        return
        [
            new HeadBuilder(Anatomy, Head, new Face
            {
                Skin = Color.Hex(0xD8B49C), Eyes = Color.Hex(0xB8862E), Brows = Ink, Scalp = Ash,
                Jaw = 0.96f, Cheeks = 1.2f, Nose = 1.15f, Frown = 1.2f, Smile = -0.3f,
                Stubble = Color.Hex(0x8A7A74, 0.5f),
            }).Make(),
            hair.Make(
            [
                .. hair.Cap(0.007f, 0.158f),
                .. new[] { -0.045f, -0.015f, 0.015f, 0.045f }.SelectMany(
                    x => hair.Lock(new(x, 0.166f, 0.062f), new(x * 1.1f, 0.206f, 0.010f), new(x * 0.8f, 0.120f, -0.132f), 0.021f, 0.012f)),
            ], Ash, 420),
            Clothes.Top(0.012f, 0.004f, 0.96f, waist, _ => Ink),
            Clothes.Skirt(
                0.008f,
                0.030f,
                waist + 0.015f,
                0.34f,
                p => p.Cloth(p.Over(p.Over(Ink, Blood, p.Position.Y / Anatomy.Scale - 0.372f), Ink, MathF.Abs(p.Position.X) - 0.006f))),
            Clothes.Trousers(0.003f, 0f, 0.5f, waist - 0.2f, _ => Ink),
            Clothes.Cuirass(0.030f, waist + 0.04f, Plate),
            Clothes.ShoulderCaps(0.094f, Plate, Fin(0.02f, 0.13f), Fin(0.07f, 0.09f)),
            Clothes.Tube("Forearms", RightLowerArm, RightHand, 0.15f, 0.94f, new(0.056f, 0.060f), new(0.040f, 0.046f), Plate,
                new SdfVolume(
                    new SdfLoft(
                        Anatomy.Between(RightLowerArm, RightHand, 0.3f, 0.036f, 0.036f),
                        Anatomy.Between(RightLowerArm, RightHand, -0.25f, 0.075f, 0.075f),
                        [new CrossSection(0f, 0.010f, 0.022f), new CrossSection(1f, 0.003f, 0.005f)]),
                    RightLowerArm)),
            Clothes.Hands(0.003f, _ => Ink),
            Clothes.Shoes(0.34f, 0.026f, p => p.Over(Ink, Silver, MathF.Abs(p.Position.Y / Anatomy.Scale - 0.31f) - 0.008f)),
        ];
    }

    private SdfVolume Fin(float x, float height) => new(new SdfLoft(
        Anatomy.At(RightUpperArm, x, 0.065f, 0f), Anatomy.At(RightUpperArm, x + height * 0.9f, 0.065f + height, -0.03f),
        [new CrossSection(0f, 0.014f, 0.062f), new CrossSection(1f, 0.005f, 0.012f)]), RightShoulder)
    { Blend = 0.012f };

    private Color Plate(PaintPoint point)
    {
        var at = point.Position / Anatomy.Scale;
        var edge = MathF.Abs((at.Y * 0.9f + MathF.Abs(at.X) * 0.5f) * 13f % 1f - 0.5f) / 13f;
        return point.Over(Lacquer, Blood, edge - 0.0022f);
    }
}
