using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Bosses.Gang;

/// <summary>The gangs' chairman: pinstripes, an overcoat worn as a cape, a tie in all three colours and a clipboard.</summary>
internal sealed class GangBossDesign() : CharacterDesign(
    new HumanProportions { Height = 2.05f, Head = 1.3f, Hands = 1.4f, Feet = 1.3f, Shoulders = 1.2f, Hips = 0.9f, Legs = 1.08f },
    new HumanBuild { Waist = 1.14f, Belly = 0.04f, Neck = 0.85f, UpperArms = 0.95f, Thighs = 0.78f, Calves = 0.75f })
{
    private static readonly Color Suit = Color.Hex(0x4A4868);
    private static readonly Color Camel = Color.Hex(0xB88A58);
    private static readonly Color Silver = Color.Hex(0xD8DAE2);
    private static readonly Color Paper = Color.Hex(0xFCF8EE);
    private static readonly Color Black = Color.Hex(0x26222C);

    public override IEnumerable<BodyPiece> Pieces()
    {
        var head = HeadWith(new Face(SkinTones.Pale)
        {
            Eyes = Color.Hex(0x6A88A0), Brows = Silver * 0.6f, Jaw = 0.92f, Chin = 1.1f, Nose = 1.5f,
            Frown = 0.8f, Smile = 0.8f, Smirk = 0.8f, Teeth = 0.5f, EyeSize = 0.86f,
        });
        return
        [
            head with { Paint = p => p.Over(head.Paint(p), Black, Spectacles(Head.Folded(p).Position)) },
            Piece("Hair", 300,
            [
                .. Hair.Cap(0.006f).Colored(Silver),
                .. Hair.Lock(new(-0.05f, 0.17f, 0.04f), new(0f, 0.215f, 0.05f), new(0.10f, 0.20f, -0.02f), 0.042f).Colored(Silver),
            ]),
            Clothes.Top(0.014f, -0.05f, Jacket),
            Clothes.Trousers(0.008f, 0.92f, Pinstripes, 0f) with { Triangles = 520 },
            Clothes.Hands(Paper),
            Clothes.Boots(0.15f, 0.048f, Paper, Black, toe: Black),
            Piece("Overcoat", 800,
            [
                Torso.Cone(new(0f, -0.06f, -0.05f), new(0f, -1.05f, -0.13f), 0.29f, 0.43f, 0.56f).Colored(Camel),
                Torso.Cone(new(0f, -0.10f, -0.01f), new(0f, -1.10f, -0.09f), 0.265f, 0.41f, 0.60f).Carving().Colored(ThugDesign.Red),
                Torso.Box(new(0f, -0.6f, 0.40f), new(0.6f, 0.7f, 0.44f), new(9f, 0f, 0f)).Carving(),
                Torso.Capsule(new(0.07f, -0.03f, -0.03f), new(0.29f, -0.045f, -0.02f), 0.075f, 0.045f).BothSides().Smooth(0.03f)
                    .Colored(Camel),
                Torso.Ring(new(0f, 0.015f, -0.035f), new(0.115f, 0.10f), new(0.036f, 0.042f), new(30f, 0f, 0f)).Colored(Camel * 0.6f),
            ]) with { VoxelSize = 0.014f },
            Piece("Clipboard", 110,
            [
                LeftGrip.Box(new(0.035f, -0.07f, 0.09f), new(0.013f, 0.17f, 0.125f), new(0f, 40f, 0f)).Colored(Paper),
                LeftGrip.Box(new(0.035f, -0.23f, 0.09f), new(0.024f, 0.028f, 0.05f), new(0f, 40f, 0f)).Colored(Black),
            ], (p, color) => p.Over(color, Suit, Pattern.Stripes(LeftGrip.Local(p.Position).Y, 0.04f, 0.008f))),
        ];
    }

    private static float Spectacles(Vector3 at) => MathF.Max(-at.Z, MathF.Min(
        MathF.Abs(Pattern.Rectangle(at, 0.034f, 0.082f, 0.024f, 0.015f)) - 0.0022f,
        MathF.Max(Pattern.Band(at.Y, 0.092f, 0.004f), -Pattern.Band(at.X, 0.034f, 0.048f))));

    private static Color Pinstripes(PaintPoint point) => point.Over(Suit, Suit * 1.7f, Pattern.Stripes(point.Position.X, 0.04f, 0.005f));

    private Color Jacket(PaintPoint point)
    {
        var at = Torso.Local(point.Position);
        var color =
            point.Inked(point.Inked(Pinstripes(point), Black, Neckline(point, 0.42f, 0.15f)), Paper, Neckline(point, 0.36f, 0.095f));
        Color[] gangs = [ThugDesign.Red, ThugDesign.Green, ThugDesign.Blue];
        var tie = MathF.Max(MathF.Abs(at.X) - 0.016f + at.Y * 0.08f, Neckline(point, 0.36f, 0.095f));
        return point.Inked(color, gangs[(int)MathF.Abs((at.Y + at.X) * 24f) % gangs.Length] * 1.3f, tie);
    }
}
