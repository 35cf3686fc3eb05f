using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Heroes.Tolvark;

/// <summary>A diver in white ceramic armour with orange seams and a round window; ring nozzles at hands and feet.</summary>
internal sealed class TolvarkDesign : CharacterDesign
{
    private static readonly Color Rubber = Color.Hex(0x2C333D);
    private static readonly Color Heat = Color.Hex(0xFFC46A);
    private static readonly Color Water = Color.Hex(0x3E8FA6);

    private readonly HeadBuilder _face;

    public TolvarkDesign() : this(Color.Hex(0xEDEFEA), Color.Hex(0xB9C0C4), Color.Hex(0xF0702A))
    {
    }

    /// <param name="shell">The colour of the armour.</param>
    /// <param name="shade">That of its darker plates.</param>
    /// <param name="seam">That of its seams and rims.</param>
    public TolvarkDesign(Color shell, Color shade, Color seam) : base(
        new HumanProportions
        {
            Height = 1.98f, Head = 1.28f, Hands = 1.25f, Feet = 1.25f, Shoulders = 1.22f, Hips = 1.12f, Neck = 0.9f, Legs = 0.96f,
        },
        new HumanBuild { Chest = 1f, Waist = 1.05f, Hips = 1.02f, UpperArms = 1.05f, Forearms = 1.1f, Thighs = 1.04f, Calves = 1.1f })
    {
        (Ceramic, Grey, Orange) = (shell, shade, seam);
        _face = new HeadBuilder(Anatomy, Head, new Face
        {
            Skin = Color.Hex(0xE8BC9A),
            Eyes = Color.Hex(0x3F7FA0),
            Brows = Color.Hex(0x8E8478),
            Stubble = Color.Hex(0xA89C90, 0.8f),
            Frown = 0.5f,
            BrowWeight = 1.3f,
        });
    }

    private Color Ceramic { get; }

    private Color Grey { get; }

    private Color Orange { get; }

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        Helmet(),
        Collar(),
        Clothes.Top(0.008f, 0f, 0.95f, 0.98f, _ => Rubber) with { Triangles = 620 },
        Clothes.Trousers(0.008f, 0f, 0.90f, 0.995f, _ => Rubber) with { Triangles = 520 },
        Girdle(),
        Breastplate(),
        Shoulders(),
        Forearms(),
        Clothes.Hands(0.006f, Gloves),
        Thighs(),
        Shins(),
        Clothes.Shoes(0.150f, 0.030f, Boots, 1.3f),
        Tanks(),
    ];

    private BodyPiece Helmet()
    {
        var size = Head.Size;
        return new BodyPiece("Helmet",
        [
            On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.082f, 0.004f), new Vector3(0.134f, 0.136f, 0.138f) * size)),
            On(
                HumanBone.Head,
                new SdfRing(
                    Head.At(0f, 0.080f, 0.118f), new Vector2(0.083f) * size, new Vector2(0.013f, 0.016f) * size, Maths.Euler(90f, 0f, 0f)),
                0.006f),
            On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.080f, 0.070f), new Vector3(0.078f, 0.078f, 0.066f) * size), 0.002f),
            On(
                HumanBone.Head,
                new SdfCapsule(Head.At(0.112f, 0.082f, 0.000f), Head.At(0.152f, 0.082f, 0.000f), 0.034f * size, 0.028f * size),
                0.006f) with { IsMirrored = true },
            On(
                HumanBone.Head,
                new SdfLoft(
                    Head.At(0f, 0.205f, 0.050f),
                    Head.At(0f, 0.180f, -0.100f),
                    [
                        new CrossSection(0f, 0.010f * size, 0.014f * size),
                        new CrossSection(0.5f, 0.013f * size, 0.030f * size),
                        new CrossSection(1f, 0.010f * size, 0.014f * size),
                    ],
                    Vector3.UnitY),
                0.01f),
        ])
        {
            Paint = Shell,
            VoxelSize = 0.0084f * size,
            Triangles = 980,
            TexelDensity = 1.5f,
            Importance = p => Head.Local(p).Z > 0.09f ? 2.5f : 1f,
        };
    }

    private Color Shell(PaintPoint point)
    {
        var at = Head.Local(point.Position);
        var off = new Vector2(at.X, at.Y - 0.080f);
        var around = off.Length();
        if (at.Z > 0.085f && around < 0.076f)
        {
            return Window(point, at, around);
        }

        var color = point.Over(Ceramic, Orange, MathF.Abs(at.Z + 0.035f) - 0.0042f);
        color = point.Over(color, Orange, MathF.Max(0.187f - at.Y, MathF.Abs(at.X) - 0.016f));
        color = point.Over(color, Rubber, 0.130f - MathF.Abs(at.X));
        if (at.Z > 0.095f)
        {
            var bolt = MathF.Abs(MathF.Atan2(off.X, off.Y) * 8f / MathF.Tau % 1f) - 0.5f;
            color = point.Over(color, Orange, around - 0.100f);
            color = point.Over(color, Ceramic, new Vector2(MathF.Abs(bolt) * 0.068f, around - 0.085f).Length() - 0.0052f);
        }

        return color;
    }

    /// <summary>The face shows behind the glass, tinted by it and crossed by a glare.</summary>
    private Color Window(PaintPoint point, Vector3 at, float around)
    {
        var behind = Head.At(at.X * 1.06f, 0.066f + (at.Y - 0.080f) * 1.06f, 0.08f);
        var face = _face.Paint(point with { Position = behind });
        var shade = Maths.SmoothStep(0f, 1f, (around - 0.030f) / 0.052f);
        var color = Color.Lerp(Color.Lerp(face, Water, 0.22f), Water * 0.42f, shade);
        var glare = MathF.Max(MathF.Abs(around - 0.062f) - 0.0055f, 0.020f - (at.Y - 0.080f + at.X * 0.7f));
        return point.Over(color, Color.Hex(0xE6F6FA, 0.75f), glare);
    }

    private BodyPiece Collar() => new("Collar",
    [
        On(Chest, new SdfRing(
            Anatomy.At(Neck, 0f, 0.022f, 0.004f),
            new Vector2(0.120f, 0.118f) * Anatomy.Scale,
            new Vector2(0.022f, 0.024f) * Anatomy.Scale,
            Maths.Euler(8f, 0f, 0f))),
    ])
    {
        Paint = p => p.Over(Orange, Ceramic, Anatomy[Neck].Y + 0.022f * Anatomy.Scale - p.Position.Y),
        VoxelSize = 0.010f,
        Triangles = 220,
    };

    private BodyPiece Breastplate()
    {
        var chest = Skeleton[Chest].Y / Anatomy.Scale;
        return Clothes.Cuirass(0.034f, chest - 0.035f, p =>
        {
            var at = p.Position / Anatomy.Scale - new Vector3(0f, chest, 0f);
            var gauge = new Vector2(at.X, at.Y - 0.055f).Length();
            var color = p.Over(Ceramic, Orange, MathF.Abs(MathF.Abs(at.X) - 0.088f + at.Y * 0.25f) - 0.0042f);
            color = p.Over(color, Grey, at.Y + 0.012f);
            color = p.Over(color, Orange, MathF.Abs(at.Y + 0.012f) - 0.0035f);
            return at.Z > 0f && gauge < 0.05f
                ? p.Over(
                    p.Over(Orange, Heat, gauge - 0.030f),
                    Rubber,
                    Pattern.Stroke(new Vector2(at.X, at.Y - 0.055f), Vector2.Zero, new Vector2(0.014f, 0.018f), 0.0035f, 0.001f))
                : color;
        }, On(Chest, new SdfRing(
            Anatomy.At(Chest, 0f, 0.055f, 0.158f),
            new Vector2(0.034f) * Anatomy.Scale,
            new Vector2(0.009f, 0.012f) * Anatomy.Scale,
            Maths.Euler(82f, 0f, 0f))));
    }

    /// <summary>Two hoops over the belly and a plate over the hips.</summary>
    private BodyPiece Girdle() => Clothes.Belt(0.026f, Waist - 0.075f, Waist + 0.105f, p =>
    {
        var y = p.Position.Y / Anatomy.Scale - Waist;
        var color = p.Over(Ceramic, Grey, y - 0.030f);
        color = p.Over(color, Rubber, MathF.Min(MathF.Abs(y - 0.030f), MathF.Abs(y - 0.068f)) - 0.006f);
        return p.Over(color, Orange, MathF.Max(MathF.Abs(MathF.Abs(p.Position.X / Anatomy.Scale) - 0.055f) - 0.0042f, y - 0.022f));
    }) with
    {
        Triangles = 330,
        Displacement = p => MathF.Min(MathF.Abs(p.Y / Anatomy.Scale - Waist - 0.030f), MathF.Abs(p.Y / Anatomy.Scale - Waist - 0.068f)) < 0.007f
            ? 0.008f
            : 0f,
    };

    private float Waist => Skeleton[Hips].Y / Anatomy.Scale + 0.015f;

    private BodyPiece Shoulders() => Clothes.ShoulderCaps(0.098f, p =>
    {
        var off = (p.Position - Skeleton[RightUpperArm]) / Anatomy.Scale;
        return p.Over(Ceramic, Orange, MathF.Abs(off.X * 0.67f + off.Y * 0.74f - 0.010f) - 0.0055f);
    });

    private BodyPiece Forearms()
    {
        var (elbow, wrist) = (Skeleton[RightLowerArm], Skeleton[RightHand]);
        var size = Anatomy.Scale;
        return new BodyPiece("Forearms",
        [
            Shell(new SdfLoft(Vector3.Lerp(elbow, wrist, 0.18f), Vector3.Lerp(elbow, wrist, 0.97f),
                [
                    new CrossSection(0f, 0.070f * size, 0.074f * size),
                    new CrossSection(0.4f, 0.070f * size, 0.074f * size),
                    new CrossSection(1f, 0.054f * size, 0.058f * size),
                ])
            { HasFlatStart = true, HasFlatEnd = true }, RightLowerArm),
            Nozzle(Vector3.Lerp(elbow, wrist, 0.92f), wrist - elbow, 0.062f * size),
        ])
        {
            Paint = p =>
            {
                var along = Along(RightLowerArm, RightHand, p.Position);
                var color = p.Over(Ceramic, Orange, MathF.Abs(along - 0.30f) * 0.28f - 0.005f);
                return Hot(p, color, along - 0.835f, 0.28f);
            },
            VoxelSize = 0.0092f,
            Triangles = 240,
            IsMirrored = true,
        };
    }

    private BodyPiece Thighs() => Plate("Thighs", RightUpperLeg, RightLowerLeg, 0.26f, 0.80f, new(0.112f, 0.124f), new(0.092f, 0.102f));

    private BodyPiece Shins()
    {
        var plate = Plate("Shins", RightLowerLeg, RightFoot, 0.17f, 0.92f, new(0.086f, 0.096f), new(0.072f, 0.080f));
        var knee = Shell(
            new SdfEllipsoid(Anatomy.At(RightLowerLeg, 0f, 0.004f, 0.040f), new Vector3(0.064f, 0.066f, 0.054f) * Anatomy.Scale),
            RightUpperLeg,
            RightLowerLeg);
        return plate with
        {
            Volumes =
            [
                .. plate.Volumes,
                knee,
                Nozzle(
                    Vector3.Lerp(Skeleton[RightLowerLeg], Skeleton[RightFoot], 0.86f), -Vector3.UnitY, 0.084f * Anatomy.Scale, RightLowerLeg),
            ],
            Paint = p => Hot(p, plate.Paint(p), Along(RightLowerLeg, RightFoot, p.Position) - 0.805f, 0.42f),
            Triangles = 260,
        };
    }

    private BodyPiece Plate(string name, HumanBone from, HumanBone to, float start, float end, Vector2 startSize, Vector2 endSize) =>
        Clothes.Tube(name, from, to, start, end, startSize, endSize, p =>
        {
            var color = p.Over(Ceramic, Grey, Around(from, to, p.Position).X);
            return p.Over(color, Orange, MathF.Abs(Along(from, to, p.Position) - start - 0.07f) * 0.42f - 0.005f);
        });

    private BodyPiece Tanks() => new("Tanks",
    [
        On(Chest, new SdfBox(Anatomy.At(Chest, 0f, 0.05f, -0.150f), new Vector3(0.110f, 0.105f, 0.045f) * Anatomy.Scale, 0.02f)),
        On(Chest, new SdfCapsule(Anatomy.At(Chest, 0.062f, -0.085f, -0.205f), Anatomy.At(Chest, 0.062f, 0.135f, -0.205f), 0.056f * Anatomy.Scale))
            with { IsMirrored = true },
        On(Chest, new SdfCapsule(Anatomy.At(Chest, 0.062f, 0.17f, -0.205f), Anatomy.At(Chest, 0.062f, 0.215f, -0.205f), 0.020f * Anatomy.Scale))
            with { IsMirrored = true },
    ])
    {
        Paint = p =>
        {
            var y = (p.Position.Y - Skeleton[Chest].Y) / Anatomy.Scale;
            var color = p.Over(Ceramic, Orange, MathF.Min(MathF.Abs(y + 0.055f), MathF.Abs(y - 0.105f)) - 0.011f);
            return p.Over(color, Rubber, 0.188f - y);
        },
        VoxelSize = 0.0105f * Anatomy.Scale,
        Triangles = 330,
    };

    private Color Gloves(PaintPoint point)
    {
        var along = Vector3.Dot(
            point.Position - Skeleton[RightFingers], Vector3.Normalize(Skeleton[RightFingersTip] - Skeleton[RightFingers]));
        return point.Over(Rubber, Ceramic, MathF.Abs(along + 0.030f * Anatomy.Scale) - 0.026f * Anatomy.Scale);
    }

    private Color Boots(PaintPoint point)
    {
        var at = (point.Position - Skeleton[RightFoot]) / Anatomy.Scale;
        var height = point.Position.Y / Anatomy.Scale;
        var color = point.Over(Ceramic, Orange, MathF.Abs(at.Z - 0.062f) - 0.005f);
        color = point.Over(color, Rubber, 0.118f - height);
        return point.Over(color, Rubber, height - 0.032f);
    }

    private Color Hot(PaintPoint point, Color color, float along, float length)
    {
        color = point.Over(color, Orange, -along * length);
        return point.Over(color, Heat, (0.075f - along) * length);
    }

    private static SdfVolume Nozzle(Vector3 center, Vector3 way, float radius, HumanBone bone = RightLowerArm)
    {
        var turn = Maths.LookRotation(way) * Maths.Euler(90f, 0f, 0f);
        return Shell(new SdfRing(center, new Vector2(radius), new Vector2(0.013f, 0.021f), turn), bone);
    }

    private static SdfVolume Shell(SdfShape shape, params HumanBone[] bones) => new(shape, bones) { Blend = 0.005f };
}
