using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Heroes.Valdric;

/// <summary>
/// A mountain rescuer: fleece collar, goggles, a six-sided brass shield, and wings of ribbed sailcloth furled on his back.
/// </summary>
internal sealed class ValdricDesign() : CharacterDesign(
    new HumanProportions { Height = 1.92f, Head = 1.22f, Hands = 1.46f, Feet = 1.3f, Shoulders = 1.34f, Neck = 0.85f },
    new HumanBuild { Waist = 1.02f, Neck = 1.08f, Shoulders = 1.1f, UpperArms = 1.24f, Forearms = 1.24f, Thighs = 1.08f })
{
    private const float RibAngle = 0.165f;

    private static readonly Color Pine = Color.Hex(0x16885A);
    private static readonly Color Sail = Color.Hex(0xFFF0CE);
    private static readonly Color Brass = Color.Hex(0xF0B440);
    private static readonly Color Leather = Color.Hex(0x8A5232);
    private static readonly Color Signal = Color.Hex(0xF2482C);
    private static readonly Color Slate = Color.Hex(0x565E74);
    private static readonly Color Black = Color.Hex(0x2C2224);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(SkinTones.Tan)
        {
            Scalp = Black, Stubble = 0.9f, Teeth = 0.5f, Jaw = 1.15f, Chin = 1.25f, Nose = 1.15f, Smile = 0.7f, BrowWeight = 1.3f,
        }),
        Piece("Helmet", 620,
        [
            .. Hair.Dome(0.022f).Colored(Sail),
            Head.Ring(new(0f, 0.146f, -0.008f), new(0.100f, 0.112f), new(0.007f, 0.014f), new(-11f, 0f, 0f)).Colored(Signal),
            Head.Cone(new(0.034f, 0.158f, 0.07f), new(0.040f, 0.168f, 0.126f), 0.033f, 0.030f).BothSides().Colored(Brass),
            Head.Sphere(new(0.039f, 0.166f, 0.114f), 0.024f).BothSides().Colored(Color.Hex(0x9CE4F8)),
        ]) with { VoxelSize = 0.007f },
        Clothes.Top(0.018f, 0.07f, Coat, 0.8f, 0.004f),
        Clothes.CoatSkirt(-0.13f, 0.035f, 0.06f, p => p.Inked(Pine, Sail, Pelvis.Local(p.Position).Y + 0.085f),
            Sail) with { Triangles = 300 },
        Clothes.Trousers(0.016f, 0.5f, p => p.Inked(Slate, Leather,
            Pattern.Band(Knee.Folded(p).Position.Y, 0f, 0.14f))) with { Triangles = 620 },
        Piece("Belt", 160,
        [
            .. Clothes.Belt(0.034f, 0.10f, 0.15f).Colored(Leather),
            Pelvis.Box(new(0f, 0.125f, 0.125f), new(0.036f, 0.032f, 0.016f)).Colored(Brass),
        ]),
        Piece("Collar", 260, [Torso.Ring(new(0f, 0f, -0.008f), new(0.125f, 0.112f), new(0.042f), new(20f, 0f, 0f)).Colored(Sail)]) with
        {
            Displacement = at => 0.006f * Pattern.Noise(at * 30f),
        },
        Pair("Cuffs", 100, [Wrist.Cone(new(0f, 0f, 0f), new(0f, 0.13f, 0f), 0.046f, 0.082f).Colored(Leather)]),
        Clothes.Hands(Leather, areFingersApart: true),
        Clothes.Boots(0.36f, 0.092f, Leather, Black, Sail),
    ];

    public override IEnumerable<(string Name, BodyPiece Piece)> Gear() =>
        [(ValdricGear.Shield, Shield()), (ValdricGear.Glider, Wings()), (ValdricGear.FurledWings, FurledWings()), (ValdricGear.Axe, Axe())];

    private BodyPiece FurledWings() => Pair("Furled wings", 230,
    [
        Torso.Box(new(0.04f, -0.20f, -0.175f), new(0.08f, 0.13f, 0.05f), rounding: 0.03f).Colored(Signal),
        Torso.Plate(new(0.08f, -0.26f, -0.20f),
            [new(0f, 0f), new(0.24f, 0.62f), new(0.33f, 0.40f), new(0.30f, 0.20f), new(0.13f, -0.04f)], 0.024f)
            .Colored(Sail),
        Torso.Capsule(new(0.08f, -0.26f, -0.20f), new(0.335f, 0.40f, -0.20f), 0.024f, 0.013f).Colored(Leather),
    ], Ribs);

    private BodyPiece Axe() => Piece("Axe", 260,
    [
        Wrist.Capsule(new(-0.01f, -0.11f, -0.14f), new(-0.01f, -0.11f, 0.52f), 0.016f, 0.020f).Colored(Signal),
        Wrist.Capsule(new(-0.01f, -0.11f, 0.52f), new(-0.01f, -0.36f, 0.45f), 0.030f, 0.008f).Colored(Color.Hex(0x9CE4F8)),
        Wrist.Box(new(-0.01f, -0.04f, 0.52f), new(0.034f, 0.07f, 0.014f)).Colored(Slate),
    ]);

    private Color Ribs(PaintPoint point, Color color)
    {
        var at = Torso.Local(point.Position) - new Vector3(0.08f, -0.26f, 0f);
        var reach = new Vector2(at.X, at.Y).Length();
        return reach < 0.14f ? color : point.Over(color, Leather,
            Pattern.Stripes(MathF.Atan2(at.X, at.Y) - 0.37f, 0.31f, 0f) * reach - 0.006f);
    }

    private Color Coat(PaintPoint point)
    {
        var p = Torso.Folded(point);
        var at = p.Position;
        var color =
            p.Inked(Pine, Sail, Pattern.Band(Shoulder.Folded(point).Position.Y, -0.16f, 0.045f) + MathF.Max(0f, Sleeve(point)) * 9f);
        var peaks = at.Y + 0.15f + Pattern.Stripes(at.X, 0.13f, 0f) * 1.1f;
        return p.Inked(color, Sail, MathF.Max(-peaks * 0.7f, -Sleeve(point)));
    }

    private BodyPiece Shield()
    {
        var space = ShieldSpace(0.55f, 0.11f);
        return Piece("Shield", 600,
        [
            space.Plate(default, Hexagon(0.32f), 0.030f, curl: new(0.34f)).Colored(Brass),
            space.Plate(new(0f, 0f, 0.012f), Hexagon(0.24f), 0.034f, curl: new(0.34f)).Colored(Pine),
            space.Capsule(new(0f, -0.1f, -0.04f), new(0f, 0.1f, -0.04f), 0.022f, 0.022f).Colored(Leather),
        ], (point, color) =>
        {
            var at = space.Local(point.Position);
            var peaks = (-at.Y - 0.12f + MathF.Min(MathF.Abs(at.X), MathF.Abs(MathF.Abs(at.X) - 0.085f) + 0.07f) * 1.3f) * 0.6f;
            return point.Inked(color, Sail, MathF.Max(peaks, at.Y - 0.085f));
        });

        static Vector2[] Hexagon(float radius) =>
            [.. Enumerable.Range(0, 6).Select(i => radius * new Vector2(MathF.Sin(i * MathF.PI / 3f), MathF.Cos(i * MathF.PI / 3f)))];
    }

    /// <summary>Sailcloth between the arms and the hips; it spreads with the arms.</summary>
    private BodyPiece Wings()
    {
        var root = Anatomy.At(RightUpperArm, -0.02f, 0.01f, -0.075f);
        var tip = Wrist.At(new(0f, -0.85f, 0f));
        HumanBone[][] carriers =
        [
            [RightUpperArm, RightLowerArm],
            [RightUpperArm, RightUpperArm, RightUpperArm, Chest],
            [RightUpperArm, RightUpperArm, Chest, Chest],
            [RightUpperArm, Chest, Chest, Chest],
            [Chest, Chest, Chest, Hips],
            [Chest, Hips],
        ];
        var (arm, length) = (MathF.Atan2(tip.Y - root.Y, tip.X - root.X), new Vector2(tip.X - root.X, tip.Y - root.Y).Length());
        var panels = Enumerable.Range(0, 5).Select(i =>
            Carried(new SdfPlate(root, [Vector2.Zero, Rib(i), (Rib(i) + Rib(i + 1)) * 0.45f, Rib(i + 1)], 0.022f), i));
        var ribs = Enumerable.Range(0, 6).Select(i => Carried(new SdfCapsule(root, root + new Vector3(Rib(i), 0f), 0.016f, 0.008f), i));
        return Pair("Glider", 350, [.. panels.Concat(ribs).Colored(Sail)], (point, sail) =>
        {
            var off = new Vector2(point.Position.X - root.X, point.Position.Y - root.Y);
            var color = point.Inked(sail, Signal, Pattern.Band(off.Length(), length * 0.66f, 0.09f));
            return point.Over(color, Leather, Pattern.Stripes(arm - MathF.Atan2(off.Y, off.X), RibAngle, 0f) * off.Length() - 0.013f);
        });

        Vector2 Rib(int i) => new Vector2(MathF.Cos(arm - i * RibAngle), MathF.Sin(arm - i * RibAngle)) * length * (1f - i * 0.075f);

        SdfVolume Carried(SdfShape shape, int rib) => new(shape, carriers[rib]) { Blend = 0.004f, IsShared = true };
    }
}
