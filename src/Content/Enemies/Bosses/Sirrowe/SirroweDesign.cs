using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Enemies.Bosses.Sirrowe;

/// <summary>A storm pilot with white hair and sounding horns on her arms and back.</summary>
internal sealed class SirroweDesign() : CharacterDesign(
    new HumanProportions { Height = 1.86f, Head = 1.06f, Hands = 1.08f, Feet = 1.04f, Shoulders = 0.96f, Legs = 1.06f, Neck = 1.04f },
    new HumanBuild { Waist = 0.80f, Hips = 1.02f, Neck = 0.78f, Shoulders = 0.92f, UpperArms = 0.86f, Bust = 0.024f })
{
    private static readonly Color Slate = Color.Hex(0x4A6078);
    private static readonly Color Night = Color.Hex(0x2A3242);
    private static readonly Color Magenta = Color.Hex(0xC8457A);
    private static readonly Color Brass = Color.Hex(0xC9A05A);
    private static readonly Color Snow = Color.Hex(0xE4E6EA);

    public override IEnumerable<BodyPiece> Pieces()
    {
        var hair = new Hair(Head);
        var waist = Skeleton[Hips].Y / Anatomy.Scale;
        return
        [
            new HeadBuilder(Anatomy, Head, new Face
            {
                Skin = Color.Hex(0xB98462), Lips = Color.Hex(0x9A3A58), Eyes = Color.Hex(0x6AA0B8),
                Brows = Color.Hex(0xB8B4B4), Scalp = Snow * 0.85f, Jaw = 0.88f, Chin = 0.9f,
                Nose = 0.95f, EyeSize = 1.08f, Lashes = 1.7f, Frown = 0.9f, Smile = 0.2f, LipFullness = 1.2f,
            }).Make(),
            hair.Make(
            [
                .. hair.Cap(0.007f, 0.156f),
                .. hair.Lock(new(-0.030f, 0.170f, 0.060f), new(0.010f, 0.222f, 0.040f), new(0.082f, 0.196f, -0.090f), 0.030f, 0.016f),
                .. hair.Lock(new(0.010f, 0.172f, 0.062f), new(0.050f, 0.210f, 0.030f), new(0.100f, 0.150f, -0.080f), 0.028f, 0.015f),
                .. hair.Lock(new(-0.020f, 0.180f, 0.000f), new(0.000f, 0.214f, -0.050f), new(0.040f, 0.170f, -0.160f), 0.034f, 0.017f),
                .. hair.Lock(new(0.000f, 0.130f, -0.070f), new(0.010f, 0.110f, -0.120f), new(0.030f, 0.050f, -0.150f), 0.044f, 0.017f),
            ], Snow, 480),
            Clothes.Top(0.012f, 0.004f, 0.95f, waist + 0.02f, Jacket),
            Clothes.Trousers(0.004f, 0f, 0.5f, waist + 0.035f, p => p.Over(Night, Magenta, SideStripe(p.Position, 0f, 0.014f))),
            Clothes.Belt(
                0.018f,
                waist - 0.010f,
                waist + 0.030f,
                p => p.Over(Night * 0.7f, Brass, MathF.Max(MathF.Abs(p.Position.X) - 0.03f, 0.08f - p.Position.Z))),
            Clothes.Hands(0.003f, _ => Night),
            Clothes.Shoes(0.34f, 0.028f, p => p.Over(Night, Slate, 0.315f * Anatomy.Scale - p.Position.Y)),
            Clothes.Tube("Horns", RightLowerArm, RightHand, 0.30f, 0.92f, new(0.050f, 0.054f), new(0.044f, 0.048f), Horn,
                new SdfVolume(
                    new SdfLoft(
                        Anatomy.Between(RightLowerArm, RightHand, 0.25f, 0.045f, 0.045f),
                        Anatomy.Between(RightLowerArm, RightHand, 1.10f, 0.052f, 0.052f),
                        Anatomy.Inflated(0f, new(0f, 0.012f, 0.012f), new(0.6f, 0.022f, 0.022f), new(1f, 0.060f, 0.060f)))
                    { HasFlatEnd = true },
                    RightLowerArm)) with { Triangles = 260 },
            BackHorns(),
        ];
    }

    private Color Jacket(PaintPoint point)
    {
        var at = point.Position / Anatomy.Scale;
        var flap = at.X + 0.045f - MathF.Max(0f, at.Y - 1.25f) * 0.35f;
        var color = at.Z > 0f && MathF.Abs(at.X) < 0.2f ? point.Over(Slate, Magenta, MathF.Abs(flap) - 0.0045f) : Slate;
        return point.Cloth(point.Over(color, Snow, MathF.Abs(at.Y - 1.40f * Anatomy[Neck].Y / Anatomy.Scale / 1.5f) - 0.006f));
    }

    private Color Horn(PaintPoint point) =>
        point.Over(Brass, Magenta, MathF.Abs(Along(RightLowerArm, RightHand, point.Position) - 1.02f) * 0.3f - 0.008f);

    private BodyPiece BackHorns() => new("BackHorns",
    [
        On(Chest, new SdfBox(Anatomy.At(Chest, 0f, 0.03f, -0.145f), new Vector3(0.080f, 0.085f, 0.035f) * Anatomy.Scale, 0.012f)),
        On(Chest, new SdfLoft(Anatomy.At(Chest, 0.050f, 0.03f, -0.175f), Anatomy.At(Chest, 0.195f, 0.330f, -0.205f), Anatomy.Inflated(0f,
            new(0f, 0.020f, 0.020f), new(0.6f, 0.032f, 0.032f), new(1f, 0.092f, 0.092f))) { HasFlatEnd = true }) with { IsMirrored = true },
    ])
    {
        Paint = p => p.Over(Brass, Magenta, MathF.Abs((p.Position.Y - Skeleton[Chest].Y) / Anatomy.Scale - 0.29f) - 0.010f),
        VoxelSize = 0.0105f,
        Triangles = 420,
    };
}
