using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Heroes.Ylvra;

/// <summary>A stage magician in a coral coat, with an ink-black bob and no mask.</summary>
internal sealed class YlvraDesign : CharacterDesign
{
    private static readonly Color Coral = Color.Hex(0xF0654E);
    private static readonly Color DeepCoral = Color.Hex(0xB23A3A);
    private static readonly Color Ink = Color.Hex(0x1D1B2C);
    private static readonly Color Night = Color.Hex(0x2A2740);
    private static readonly Color Ivory = Color.Hex(0xF7EEDF);
    private static readonly Color Gold = Color.Hex(0xE9B548);
    private static readonly Color Skin = Color.Hex(0xF0C4A2);

    private readonly HeadBuilder _face;
    private readonly Folds _folds;

    public YlvraDesign() : base(
        new HumanProportions
        {
            Height = 1.76f, Head = 1.12f, Hands = 1.0f, Feet = 0.98f, Shoulders = 0.88f,
            Hips = 1.02f, Legs = 1.08f, Torso = 0.97f, Arms = 0.98f, Neck = 1.08f,
        },
        new HumanBuild
        {
            Chest = 0.94f, Waist = 0.78f, Hips = 1.03f, Neck = 0.74f, Shoulders = 0.86f,
            UpperArms = 0.78f, Forearms = 0.82f, Thighs = 0.94f, Calves = 0.92f, Bust = 0.026f,
        })
    {
        _face = new HeadBuilder(Anatomy, Head, new Face
        {
            Skin = Skin,
            Lips = Color.Hex(0xC23A44),
            Eyes = Color.Hex(0x7A58A8),
            Brows = Ink,
            Scalp = Ink,
            Jaw = 0.84f,
            Chin = 0.82f,
            Nose = 0.84f,
            Cheeks = 1.06f,
            LipFullness = 1.3f,
            EyeSize = 1.14f,
            Lashes = 1.9f,
            BrowWeight = 0.72f,
            Frown = 0.15f,
            Smile = 0.7f,
        });
        _folds = new Folds(Anatomy)
            .Gather(RightLowerArm, RightHand, 0.02f, 0.11f, 0.004f, 0.045f, new Vector3(0f, 0f, 0.5f))
            .Band(RightLowerArm, RightHand, 0.72f, 2f, -0.009f);
    }

    private float WaistLine => Skeleton[Spine].Y / Anatomy.Scale - 0.015f;

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        _face.Make(),
        Hair(),
        Earrings(),
        Clothes.Top(0.011f, 0.004f, 0.93f, WaistLine - 0.02f, Coat, _folds),
        Tails(),
        Collar(),
        Clothes.Trousers(0.003f, 0f, 0.45f, WaistLine + 0.01f, Trousers) with { Triangles = 700 },
        Clothes.Hands(0.0015f, Gloves),
        Clothes.Shoes(0.360f, 0.022f, Boots, 0.94f) with { Triangles = 300 },
    ];

    private BodyPiece Hair()
    {
        var hair = new Hair(Head);
        var size = Head.Size;
        return hair.Make(
        [
            On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.116f, -0.008f), new Vector3(0.092f, 0.098f, 0.110f) * size)),
            On(HumanBone.Head, new SdfLoft(Head.At(0f, 0.110f, -0.018f), Head.At(0f, 0.012f, -0.014f),
            [
                new CrossSection(0f, 0.092f * size, 0.100f * size),
                new CrossSection(0.6f, 0.099f * size, 0.100f * size),
                new CrossSection(1f, 0.092f * size, 0.094f * size),
            ]) { HasFlatEnd = true }, 0.02f),
            Cut(HumanBone.Head, new SdfLoft(Head.At(0f, 0.134f, 0.105f), Head.At(0f, -0.05f, 0.105f),
            [
                new CrossSection(0f, 0.060f * size, 0.085f * size),
                new CrossSection(0.4f, 0.068f * size, 0.095f * size),
                new CrossSection(1f, 0.064f * size, 0.110f * size),
            ]) { HasFlatStart = true }, 0.008f),
            Cut(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.000f, 0.006f), new Vector3(0.070f, 0.050f, 0.075f) * size), 0.01f),
        ], Ink * 1.25f, 620);
    }

    private BodyPiece Earrings() => new("Earrings",
    [
        On(HumanBone.Head, new SdfEllipsoid(Head.At(0.083f, 0.030f, 0.004f), new Vector3(0.0075f) * Head.Size)),
        On(HumanBone.Head, new SdfCapsule(
            Head.At(0.083f, 0.018f, 0.004f), Head.At(0.083f, -0.004f, 0.004f), 0.0035f * Head.Size, 0.0065f * Head.Size)),
    ])
    {
        Paint = _ => Gold,
        VoxelSize = 0.0045f,
        Triangles = 40,
        LodCount = 1,
        IsMirrored = true,
    };

    private Color Coat(PaintPoint point)
    {
        var at = point.Position / Anatomy.Scale;
        var side = MathF.Abs(at.X);
        var fore = Along(RightLowerArm, RightHand, point.Position);
        if (side > 0.22f)
        {
            var cuff = point.Over(Coral, Night, (0.73f - fore) * 0.28f);
            cuff = point.Over(cuff, Gold, MathF.Abs(fore - 0.745f) * 0.28f - 0.003f);
            return _folds.Shaded(point, cuff);
        }

        if (at.Z < 0f)
        {
            return point.Over(Coral, DeepCoral, MathF.Abs(side - 0.072f + (at.Y - 1.2f) * 0.1f) - 0.0022f);
        }

        // Under the open coat: a waistcoat, and a shirt front above it.
        var top = Skeleton[Neck].Y / Anatomy.Scale;
        var opening = side - 0.020f - MathF.Max(0f, at.Y - WaistLine - 0.02f) * 0.20f;
        var lapel = opening - 0.012f - 0.055f * Maths.SmoothStep(0f, 1f, (at.Y - WaistLine - 0.10f) / 0.16f)
            + MathF.Max(0f, at.Y - top + 0.09f) * 0.5f;
        var color = point.Over(Coral, Night, lapel);
        color = point.Over(color, Gold, MathF.Abs(lapel) - 0.0024f);
        var shirt = side - MathF.Max(0f, at.Y - top + 0.20f) * 0.34f;
        var inner = point.Over(Ink, Ivory, shirt);
        inner = point.Over(inner, Gold, new Vector2(at.X, MathF.Abs(at.Y * 24f % 1f - 0.5f) / 24f).Length() - 0.0055f);
        return point.Over(color, inner, opening);
    }

    /// <summary>The coat is cut away in front and falls in two tails behind.</summary>
    private BodyPiece Tails()
    {
        var (scale, hem) = (Anatomy.Scale, 0.46f);
        var cut = new SdfBox(
            new Vector3(0f, 0.45f, 0.285f) * scale, new Vector3(0.5f, 0.60f, 0.25f) * scale, 0.02f, Maths.Euler(2f, 0f, 0f));
        var slit = new SdfBox(new Vector3(0f, 0.50f, -0.2f) * scale, new Vector3(0.008f, 0.27f, 0.2f) * scale, 0.003f);
        var hollow = new SdfLoft(new Vector3(0f, 0.86f, 0f) * scale, new Vector3(0f, hem - 0.05f, -0.014f) * scale, Anatomy.Inflated(0f,
            new(0f, 0.150f, 0.104f), new(0.4f, 0.176f, 0.126f), new(1f, 0.196f, 0.146f)));
        return Clothes.Skirt(0.006f, 0.042f, WaistLine + 0.005f, hem, TailPaint,
            On(Hips, hollow) with { Operation = CsgOperation.Subtract },
            On(Hips, cut) with { Operation = CsgOperation.Subtract, Blend = 0.02f },
            On(Hips, slit) with { Operation = CsgOperation.Subtract }) with
        {
            Triangles = 560,
            VoxelSize = 0.0088f,
        };
    }

    private Color TailPaint(PaintPoint point)
    {
        var at = point.Position / Anatomy.Scale;
        if (Vector3.Dot(point.Normal, new Vector3(at.X, 0f, at.Z + 0.01f)) < 0f)
        {
            // The lining shows a night sky.
            var star = Pattern.Noise(at * 60f);
            return star > 0.62f ? Gold : Night;
        }

        return point.Over(Coral, Gold, MathF.Abs(at.Y - 0.485f) - 0.005f);
    }

    /// <summary>A stand-up shirt collar and a bow.</summary>
    private BodyPiece Collar()
    {
        var wing = new SdfCapsule(Anatomy.At(Neck, 0.006f, -0.030f, 0.066f), Anatomy.At(Neck, 0.048f, -0.036f, 0.068f), 0.007f, 0.020f);
        var knot = new SdfEllipsoid(Anatomy.At(Neck, 0f, -0.030f, 0.072f), new Vector3(0.013f));
        return new BodyPiece("Collar",
        [
            new SdfVolume(
                Anatomy.Loft(
                    Anatomy.At(Neck, 0f, -0.020f, -0.006f),
                    Anatomy.At(Neck, 0f, 0.036f, 0.002f),
                    0f,
                    new(0f, 0.062f, 0.062f),
                    new(1f, 0.057f, 0.059f)),
                Chest,
                Neck),
            Keep(new SdfBox(Anatomy.At(Neck, 0f, -0.105f, 0f), new Vector3(0.3f, 0.14f, 0.3f), 0.005f, Maths.Euler(14f, 0f, 0f))),
            On(Chest, wing) with { IsMirrored = true },
            On(Chest, knot),
        ])
        {
            Paint = p => p.Over(
                p.Over(Ivory, Night, wing.Distance(p.Position with { X = MathF.Abs(p.Position.X) }) - 0.003f),
                Gold,
                knot.Distance(p.Position) - 0.003f),
            VoxelSize = 0.0068f,
            Triangles = 260,
        };
    }

    private Color Trousers(PaintPoint point) => point.Over(Ink, Gold, SideStripe(point.Position, 0f, 0.006f));

    private Color Gloves(PaintPoint point)
    {
        var along = Vector3.Dot(
            point.Position - Skeleton[RightFingers], Vector3.Normalize(Skeleton[RightFingersTip] - Skeleton[RightFingers]));
        return point.Over(
            Ivory,
            Ivory * 0.78f,
            MathF.Max(MathF.Abs(along + 0.03f) - 0.022f, MathF.Abs(MathF.Abs(point.Position.Z - Skeleton[RightHand].Z) - 0.012f) - 0.002f));
    }

    private Color Boots(PaintPoint point)
    {
        var height = point.Position.Y / Anatomy.Scale;
        var color = point.Over(Night, Coral, 0.338f - height);
        color = point.Over(color, Gold, MathF.Abs(height - 0.336f) - 0.003f);
        return point.Over(color, Gold, height - 0.022f);
    }
}
