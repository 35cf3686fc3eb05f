using System.Numerics;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Heroes.Tolvark;

/// <summary>Tolvark in an old diving suit: a brass helmet green with verdigris, baggy canvas, lead weights and an air hose.</summary>
internal sealed class TolvarkDivingSuitDesign : TolvarkDesign
{
    private static readonly Color Brass = Color.Hex(0xE0A440);
    private static readonly Color Copper = Color.Hex(0xB8683A);
    private static readonly Color Verdigris = Color.Hex(0x52B8A0);
    private static readonly Color Canvas = Color.Hex(0x8CBCA4);
    private static readonly Color Lead = Color.Hex(0x646C78);
    private static readonly Color Leather = Color.Hex(0x5E3C2A);

    public override IEnumerable<BodyPiece> Pieces()
    {
        var helmet = Helmet(
            Brass, Copper,
            Head.Cone(new(0f, 0.20f, 0f), new(0f, 0.255f, 0f), 0.022f, 0.034f).Colored(Copper),
            Head.Capsule(new(0.10f, 0.15f, -0.08f), new(0.17f, 0.17f, -0.16f), 0.020f, 0.020f).Colored(Leather),
            Head.Capsule(new(0.17f, 0.17f, -0.16f), new(0.10f, -0.10f, -0.19f), 0.020f, 0.020f).Colored(Leather));
        return
        [
            helmet with { Paint = p => Head.Local(p.Position).Z < 0.09f ? Weathered(p, helmet.Paint(p)) : helmet.Paint(p) },
            Clothes.Top(0.026f, 0f, Creased, looseness: 0.022f),
            Clothes.Trousers(0.036f, 0.8f, Creased),
            Piece("Corselet", 620,
            [
                .. Anatomy.Torso(0.046f).Colored(Brass),
                Torso.Sphere(new(0f, 0.03f, 0f), 0.27f).Clipping(),
                Torso.Cone(new(0f, -0.27f, 0.13f), new(0f, -0.27f, 0.205f), 0.085f, 0.070f).Colored(Lead),
            ], Bolts),
            Piece("Weights", 420,
            [
                .. Clothes.Belt(0.040f, 0.02f, 0.08f).Colored(Leather),
                Pelvis.Box(new(0.065f, 0.045f, 0.148f), new(0.042f, 0.052f, 0.022f), new(0f, 18f, 0f)).BothSides().Colored(Lead),
                Pelvis.Box(new(0.20f, 0.045f, 0f), new(0.024f, 0.052f, 0.05f)).BothSides().Colored(Lead),
            ]),
            Pair("Cuffs", 140, [Wrist.Ring(new(0f, 0.025f, 0f), new(0.068f), new(0.020f, 0.036f)).Colored(Brass)], Weathered),
            Clothes.Hands(Leather, areFingersApart: true),
            Clothes.Boots(0.27f, 0.108f, Leather, Lead, Brass, Brass),
            Piece("Tank", 260, [Torso.Capsule(new(-0.11f, -0.2f, -0.25f), new(0.11f, -0.2f, -0.25f), 0.1f, 0.1f).Colored(Copper)],
                Weathered),
        ];
    }

    private static Color Weathered(PaintPoint point, Color metal) =>
        point.Over(metal, Verdigris, (0.34f - Pattern.Noise(point.Position * new Vector3(20f, 11f, 20f))) * 0.05f);

    private static Color Creased(PaintPoint point) =>
        point.Over(Canvas, Canvas * 0.78f, (0.5f - Pattern.Noise(point.Position * new Vector3(7f, 30f, 7f))) * 0.03f);

    private Color Bolts(PaintPoint point, Color metal)
    {
        var at = Torso.Local(point.Position) - new Vector3(0f, 0.03f, 0f);
        var bolt = new Vector2(Pattern.Stripes(MathF.Atan2(at.X, at.Z), 0.4f, 0f) * 0.2f, at.Length() - 0.245f).Length() - 0.012f;
        return point.Inked(Weathered(point, metal), Copper, bolt);
    }
}
