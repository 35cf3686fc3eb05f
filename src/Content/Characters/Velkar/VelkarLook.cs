using System.Numerics;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Bodies;
using Skyline.Engine.Numerics;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Characters.Velkar;

/// <summary>A wiry courier: open face, amber visor, short teal jacket, scarf, thread reels on both wrists.</summary>
internal sealed class VelkarLook
{
    private static readonly Color Teal = Color.Hex(0x178A8C);
    private static readonly Color DeepTeal = Color.Hex(0x0F5A66);
    private static readonly Color Amber = Color.Hex(0xFFB02E);
    private static readonly Color Slate = Color.Hex(0x363C52);
    private static readonly Color Ink = Color.Hex(0x23273A);
    private static readonly Color Cream = Color.Hex(0xF2E8D5);
    private static readonly Color Skin = Color.Hex(0xDDA27A);

    private readonly Skeleton _skeleton = new(new HumanProportions { Height = 1.8f, Head = 1.12f, Hands = 1.08f, Feet = 1.05f, Legs = 1.03f });
    private readonly HumanFlesh _flesh;
    private readonly Tailor _tailor;
    private readonly HeadSpace _head;
    private readonly HeadMaker _face;

    private VelkarLook()
    {
        _flesh = new HumanFlesh(_skeleton, new HumanBuild { Chest = 0.95f, Waist = 0.94f, Hips = 0.94f, Thighs = 0.93f, UpperArms = 0.94f });
        _tailor = new Tailor(_flesh);
        _head = new HeadSpace(_skeleton);
        _face = new HeadMaker(_flesh, _head, new Face { Skin = Skin, Eyes = Color.Hex(0x5A7F46), Smile = 0.6f, Frown = 0.1f });
    }

    public static BodyPlan Plan()
    {
        var look = new VelkarLook();
        return new BodyPlan("Velkar", look._skeleton,
        [
            look._face.Make(),
            look.Hair(),
            look.Visor(),
            look._tailor.Top(0.012f, 0.004f, 0.86f, 1.055f, look.Jacket),
            look._tailor.Trousers(0.004f, 0.006f, 0.93f, 1.09f, look.Trousers),
            look._tailor.Hands(0f, look.Gloves),
            look._tailor.Shoes(0.135f, 0.024f, look.Shoes),
            look.Reels(),
            look.Scarf(),
        ])
        {
            Levels = [(6000, 14f), (1500, 40f), (300, 260f)],
            PictureSize = 1024,
        };
    }

    private BodyPiece Hair()
    {
        var hair = new Hair(_head);
        return hair.Make(
        [
            .. hair.Cap(0.006f),
            .. hair.Lock(new(-0.045f, 0.150f, 0.066f), new(-0.034f, 0.200f, 0.066f), new(0.010f, 0.218f, 0.030f), 0.017f, 0.014f),
            .. hair.Lock(new(-0.018f, 0.156f, 0.078f), new(-0.004f, 0.208f, 0.078f), new(0.044f, 0.214f, 0.048f), 0.018f, 0.015f),
            .. hair.Lock(new(0.014f, 0.156f, 0.078f), new(0.032f, 0.198f, 0.080f), new(0.072f, 0.190f, 0.052f), 0.017f, 0.014f),
            .. hair.Lock(new(0.044f, 0.146f, 0.064f), new(0.064f, 0.176f, 0.058f), new(0.088f, 0.160f, 0.026f), 0.014f, 0.012f),
            .. hair.Lock(new(-0.030f, 0.190f, 0.030f), new(0.000f, 0.216f, 0.010f), new(0.030f, 0.206f, -0.034f), 0.022f, 0.014f),
            .. hair.Lock(new(0.020f, 0.190f, 0.040f), new(0.048f, 0.204f, 0.010f), new(0.066f, 0.184f, -0.030f), 0.022f, 0.014f),
            .. hair.Lock(new(-0.050f, 0.176f, 0.020f), new(-0.050f, 0.194f, -0.016f), new(-0.036f, 0.182f, -0.066f), 0.022f, 0.013f),
            .. hair.Lock(new(0.000f, 0.196f, -0.030f), new(0.006f, 0.196f, -0.070f), new(0.014f, 0.156f, -0.116f), 0.026f, 0.014f),
        ], Color.Hex(0x5B3A2A), Vector3.Normalize(new Vector3(0.5f, 0.3f, -0.8f)));
    }

    private BodyPiece Visor() => new("Visor",
    [
        Worn(new Ball(_head.At(0f, 0.080f, 0.012f), new Vector3(0.083f, 0.075f, 0.096f) * _head.Size)),
        Worn(new Block(_head.At(0f, 0.083f, 0.075f), new Vector3(0.12f, 0.0195f, 0.060f) * _head.Size, 0.010f)) with { Joining = Joining.Keep },
        Worn(new Ball(_head.At(0f, 0.054f, 0.105f), new Vector3(0.016f, 0.020f, 0.03f) * _head.Size)) with { Joining = Joining.Cut },
        Worn(new Rod(_head.At(0.078f, 0.088f, 0.030f), _head.At(0.083f, 0.088f, -0.012f), 0.0045f * _head.Size)) with { IsPaired = true },
    ])
    {
        Paint = Glass,
        Grain = 0.005f * _head.Size,
        Triangles = 150,
        Sharpness = 2f,
    };

    private Color Glass(PaintPoint point)
    {
        var at = _head.Local(point.Position);
        if (at.Z < 0.028f)
        {
            return Ink;
        }

        var behind = _face.Paint(point);
        var tinted = new Color(behind.R * 1.05f, behind.G * 0.72f, behind.B * 0.22f);
        var glass = Color.Lerp(Color.Hex(0xF08A12), Color.Hex(0xFFC545), (at.Y - 0.066f) / 0.034f);
        var color = Color.Lerp(tinted, glass, 0.42f);
        var glare = Pattern.Band(at.X + (at.Y - 0.08f) * 0.7f, -0.040f, 0.012f);
        return point.Over(point.Over(color, Color.Hex(0xFFE9B0, 0.7f), glare), Ink, at.Y - 0.0665f);
    }

    private Color Jacket(PaintPoint point)
    {
        var at = point.Position;
        var color = point.Cloth(Teal);
        var isSleeve = MathF.Abs(at.X) > 0.24f;
        if (!isSleeve)
        {
            color = point.Over(color, DeepTeal, at.Y - 1.095f);
            if (at.Z > 0f)
            {
                color = point.Over(color, Amber, MathF.Abs(at.X) - 0.0045f);
            }
        }

        return color;
    }

    private Color Trousers(PaintPoint point) => point.Cloth(Slate);

    private Color Gloves(PaintPoint point)
    {
        var along = Vector3.Dot(point.Position - _skeleton[RightFingers], Vector3.Normalize(_skeleton[RightFingersTip] - _skeleton[RightFingers]));
        return point.Over(Skin, Ink, along - 0.012f);
    }

    private Color Shoes(PaintPoint point)
    {
        var color = point.Over(Cream, Teal, 0.085f - point.Position.Y);
        return point.Over(color, Amber, point.Position.Y - 0.024f);
    }

    private BodyPiece Reels()
    {
        var (elbow, wrist) = (_skeleton[RightLowerArm], _skeleton[RightHand]);
        return new BodyPiece("Reels",
        [
            Reel(0.76f, 0.98f, 0.043f), Reel(0.74f, 0.785f, 0.053f), Reel(0.955f, 1.0f, 0.050f),
        ])
        {
            Paint = point =>
            {
                var along = Vector3.Dot(point.Position - elbow, wrist - elbow) / (wrist - elbow).LengthSquared();
                var thread = Amber * (0.9f + 0.12f * MathF.Sin(along * 420f));
                return point.Over(Ink, thread, (MathF.Abs(along - 0.87f) - 0.082f) * 0.28f);
            },
            Grain = 0.0055f,
            Triangles = 170,
            IsPaired = true,
        };

        Volume Reel(float from, float to, float radius) => new(
            new Loft(Vector3.Lerp(elbow, wrist, from), Vector3.Lerp(elbow, wrist, to), [new Section(0f, radius, radius), new Section(1f, radius, radius)])
            { HasFlatStart = true, HasFlatEnd = true }, RightLowerArm)
        { Blend = 0.002f };
    }

    private BodyPiece Scarf() => new("Scarf",
    [
        Wrapped(new Ring(_flesh.At(Neck, 0f, 0.012f, 0.000f), new Vector2(0.078f, 0.078f), new Vector2(0.021f, 0.030f), Maths.Euler(14f, 0f, 5f))),
        Wrapped(new Ring(_flesh.At(Neck, 0f, -0.014f, 0.006f), new Vector2(0.092f, 0.088f), new Vector2(0.020f, 0.026f), Maths.Euler(20f, 0f, -6f))),
        Wrapped(_flesh.Loft(_flesh.At(Neck, -0.050f, 0f, -0.090f), _flesh.At(Chest, -0.085f, -0.13f, -0.175f), 0f,
            new(0f, 0.020f, 0.012f), new(0.3f, 0.032f, 0.010f), new(1f, 0.044f, 0.008f))),
        Wrapped(_flesh.Loft(_flesh.At(Neck, -0.020f, 0f, -0.095f), _flesh.At(Chest, 0.020f, -0.05f, -0.170f), 0f,
            new(0f, 0.020f, 0.012f), new(0.3f, 0.030f, 0.010f), new(1f, 0.040f, 0.008f))),
    ])
    {
        Paint = p => p.Cloth(Amber, 0.1f),
        Grain = 0.0075f,
        Triangles = 480,
    };

    private Volume Worn(Shape shape) => new(shape, Head) { Blend = 0.004f };

    private Volume Wrapped(Shape shape) => new(shape, Chest) { Blend = 0.008f };
}
