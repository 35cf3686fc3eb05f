using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Crusher;

/// <summary>A hunched brute behind a welding mask, with anvils of scrap iron for fists.</summary>
internal sealed class CrusherDesign() : CharacterDesign(
    new HumanProportions
    {
        Height = 2.2f, Head = 1.05f, Hands = 1.8f, Feet = 1.35f, Shoulders = 1.75f, Hips = 1.15f, Arms = 1.25f, Legs = 0.72f,
        Torso = 1.12f, Neck = 0.3f,
    },
    new HumanBuild
    {
        Waist = 1.5f, Belly = 0.03f, Neck = 1.5f, Shoulders = 1.5f, UpperArms = 1.85f, Forearms = 1.8f, Thighs = 1.15f, Calves = 1.15f,
    })
{
    private static readonly Color Steel = Color.Hex(0x8C96A2);
    private static readonly Color Soot = Color.Hex(0x383A42);
    private static readonly Color Hazard = Color.Hex(0xF0D030);
    private static readonly Color Leather = Color.Hex(0x6E4630);
    private static readonly Color Skin = SkinTones.Pale;

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        Piece("Mask", 420,
        [
            Head.Ellipsoid(new(0f, 0.09f, 0f), new(0.088f, 0.115f, 0.10f)).Colored(Skin),
            Head.Box(new(0f, 0.075f, 0.075f), new(0.092f, 0.135f, 0.06f), new(-6f, 0f, 0f), 0.035f).Colored(Soot),
        ], (point, color) =>
        {
            var p = Head.Folded(point);
            var slit = Pattern.Rectangle(p.Position with { Y = p.Position.Y - p.Position.X * 0.3f }, 0f, 0.09f, 0.066f, 0.016f);
            return p.Inked(color, Color.Hex(0xFF4A2A), MathF.Max(slit, 0.08f - p.Position.Z));
        }) with { TexelDensity = 1.5f },
        Clothes.Top(0.004f, 0.02f, Apron, 0.6f) with { Triangles = 1400 },
        Clothes.Trousers(0.014f, 0.7f, _ => Soot, 0.05f) with { Triangles = 600 },
        Pair("Fists", 300,
        [
            Wrist.Cone(new(0f, 0.22f, 0f), new(0f, 0f, 0f), 0.105f, 0.125f).Colored(Soot),
            Wrist.Box(new(0f, -0.11f, 0f), new(0.12f, 0.125f, 0.145f), rounding: 0.03f).Colored(Steel),
        ], Stripes) with { VoxelSize = 0.016f },
        Clothes.Boots(0.22f, 0.085f, Leather, Soot, toe: Steel),
    ];

    private Color Apron(PaintPoint point)
    {
        var at = Torso.Folded(point).Position;
        var bib = MathF.Max(at.X - 0.13f + MathF.Min(0f, at.Y + 0.3f) * 0.9f, at.Y + 0.17f);
        return point.Inked(Skin, Leather, MathF.Max(MathF.Min(bib, Pattern.Band(at.X, 0.125f, 0.045f)), -Sleeve(point)));
    }

    private Color Stripes(PaintPoint point, Color color)
    {
        var at = Wrist.Local(point.Position);
        return point.Inked(color, point.Over(Hazard, Soot, Pattern.Stripes(at.X + at.Y + at.Z, 0.1f, 0.045f)),
            Pattern.Band(at.Y, 0.09f, 0.11f));
    }
}
