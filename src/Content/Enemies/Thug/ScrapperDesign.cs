using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Enemies.Thug;

/// <summary>A light brawler: sleeveless hood, taped fists, wide trousers.</summary>
internal sealed class ScrapperDesign : CharacterDesign
{
    /// <summary>The colours of the three gangs.</summary>
    public static readonly (Color Light, Color Dark) Red = (Color.Hex(0xA8462C), Color.Hex(0x6E2C22));

    /// <inheritdoc cref="Red"/>
    public static readonly (Color Light, Color Dark) Green = (Color.Hex(0x5E7A3C), Color.Hex(0x37492A));

    /// <inheritdoc cref="Red"/>
    public static readonly (Color Light, Color Dark) Blue = (Color.Hex(0x3F6A92), Color.Hex(0x2A4160));

    private static readonly Color Tape = Color.Hex(0xE4D9C2);
    private static readonly Color Charcoal = Color.Hex(0x3B3A40);
    private static readonly Color Sand = Color.Hex(0xA59678);
    private static readonly Color Skin = Color.Hex(0xCF9470);

    private readonly (Color Light, Color Dark) _gang;
    private readonly HeadBuilder _face;
    private readonly Folds _folds;

    public ScrapperDesign((Color Light, Color Dark) gang) : base(
        new HumanProportions { Height = 1.76f, Head = 1.12f, Hands = 1.18f, Feet = 1.16f, Shoulders = 1.05f },
        new HumanBuild { Waist = 0.98f, UpperArms = 1.08f, Forearms = 1.08f })
    {
        _gang = gang;
        _face = new HeadBuilder(Anatomy, Head, new Face
        {
            Skin = Skin,
            Eyes = Color.Hex(0x54646E),
            Scalp = Color.Hex(0x33271F),
            Stubble = Color.Hex(0x6A5146, 0.7f),
            Jaw = 1.08f,
            Nose = 1.15f,
            Smile = -0.5f,
            Frown = 1f,
            BrowWeight = 1.3f,
        });
        _folds = new Folds(Anatomy)
            .Gather(RightLowerLeg, RightFoot, 0f, 0.14f, 0.006f, 0.06f)
            .Gather(RightLowerLeg, RightFoot, 0.66f, 0.13f, 0.007f, 0.055f);
    }

    public override IEnumerable<(string Name, BodyPiece Piece)> Gear() => [("Cocoon", Clothes.Cocoon())];

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        _face.Make(),
        Hood(),
        Clothes.Top(0.012f, 0f, 0.96f, 0.960f, Vest),
        Clothes.Trousers(0.006f, 0.024f, 0.88f, 0.975f, Trousers, _folds),
        Clothes.Hands(0.003f, Fists, areFingersApart: false),
        Clothes.Shoes(0.190f, 0.032f, Shoes, 1.1f),
    ];

    private BodyPiece Hood()
    {
        var size = Head.Size;
        return new BodyPiece("Hood",
        [
            On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.108f, -0.022f), new Vector3(0.104f, 0.116f, 0.118f) * size)),
            On(HumanBone.Head, new SdfLoft(Head.At(0f, 0.190f, -0.050f), Head.At(0f, 0.130f, -0.165f),
                [new CrossSection(0f, 0.050f * size, 0.040f * size), new CrossSection(1f, 0.012f * size, 0.014f * size)]), 0.04f),
            new SdfVolume(
                Anatomy.Loft(Head.At(0f, 0.050f, -0.020f), Anatomy.At(Neck, 0f, -0.040f, -0.012f), 0f,
                    new(0f, 0.088f, 0.096f), new(0.5f, 0.084f, 0.086f), new(1f, 0.120f, 0.100f)),
                HumanBone.Head, Neck, Chest) { Blend = 0.03f },
            Cut(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.082f, 0.100f), new Vector3(0.070f, 0.090f, 0.115f) * size), 0.010f),
        ])
        {
            Paint = p => p.Cloth(p.Over(_gang.Light, _gang.Dark, HoodEdge(Head.Local(p.Position)))),
            VoxelSize = 0.0085f,
            Triangles = 620,
        };
    }

    private static float HoodEdge(Vector3 at) =>
        ((at - new Vector3(0f, 0.082f, 0.100f)) / new Vector3(0.070f, 0.090f, 0.115f)).Length() * 0.08f - 0.092f;

    private Color Vest(PaintPoint point)
    {
        var at = point.Position / Anatomy.Scale;
        var arm = MathF.Abs(at.X) - 0.205f + (at.Y - Anatomy[RightUpperArm].Y / Anatomy.Scale) * 0.35f;
        if (arm > 0.012f)
        {
            var fore = Along(RightLowerArm, RightHand, point.Position);
            var wrap = MathF.Abs(fore * 7f % 1f - 0.5f) < 0.06f ? 0.82f : 1f;
            return point.Over(Skin, Tape * wrap, (0.42f - fore) * 0.28f);
        }

        var color = point.Over(_gang.Light, _gang.Dark, at.Y - 1.000f);
        if (at.Z > 0f)
        {
            color = point.Over(color, _gang.Dark, MathF.Abs(at.X) - 0.004f);
            color = point.Over(
                color,
                _gang.Dark,
                MathF.Max(MathF.Abs(at.Y - 1.09f) - 0.055f, MathF.Abs(MathF.Abs(at.X) - 0.120f + (at.Y - 1.09f) * 0.5f) - 0.004f));
        }
        else
        {
            // Two crossed strokes of paint on the back.
            var mark = new Vector2(at.X, at.Y - 1.27f);
            color = point.Over(color, Sand, MathF.Min(
                Pattern.Stroke(mark, new Vector2(-0.07f, 0.08f), new Vector2(0.07f, -0.08f), 0.014f, 0.006f),
                Pattern.Stroke(mark, new Vector2(0.07f, 0.08f), new Vector2(-0.07f, -0.08f), 0.014f, 0.006f)));
        }

        return point.Over(point.Cloth(color, 0.09f), _gang.Dark, MathF.Abs(arm) - 0.012f);
    }

    private Color Trousers(PaintPoint point)
    {
        var at = point.Position;
        var shin = Along(RightLowerLeg, RightFoot, at);
        var thigh = Along(RightUpperLeg, RightLowerLeg, at);
        var color = point.Over(Charcoal, _gang.Dark, MathF.Abs(thigh - 0.80f) * 0.4f - 0.012f);
        color = point.Over(
            color, Charcoal * 0.68f, MathF.Max(MathF.Abs(MathF.Abs(thigh - 0.42f) * 0.4f - 0.055f) - 0.004f, -SideStripe(at, 0f, 0.2f)));
        color = point.Over(color, Charcoal * 0.68f, (0.80f - shin) * 0.4f);
        return _folds.Shaded(point, point.Cloth(color, 0.1f));
    }

    private Color Fists(PaintPoint point)
    {
        var along = Vector3.Dot(
            point.Position - Skeleton[RightFingers], Vector3.Normalize(Skeleton[RightFingersTip] - Skeleton[RightFingers]));
        var wrap = MathF.Abs((along + 1f) * 55f % 1f - 0.5f) < 0.08f ? 0.8f : 1f;
        return point.Over(Skin, Tape * wrap, along - 0.022f);
    }

    private Color Shoes(PaintPoint point)
    {
        var at = point.Position - Skeleton[RightFoot];
        var height = point.Position.Y;
        var color = point.Over(Sand, Charcoal, MathF.Max(0.085f - at.Z, 0.075f - height));
        color = point.Over(color, Charcoal * 0.7f, MathF.Min(MathF.Abs(height - 0.105f), MathF.Abs(height - 0.140f)) - 0.007f);
        return point.Over(color, Tape, height - 0.036f);
    }
}
