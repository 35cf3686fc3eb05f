using System.Numerics;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Characters;

/// <summary>Describes a character's proportions, clothes and gear, from which its model is generated.</summary>
internal abstract class CharacterDesign
{
    /// <param name="proportions">Bone lengths.</param>
    /// <param name="build">Girths.</param>
    /// <param name="streamers">Loose cloth that swings on spring bones.</param>
    protected CharacterDesign(HumanProportions proportions, HumanBuild build, params Streamer[] streamers)
    {
        var bare = new Skeleton(proportions);
        Skeleton = new Skeleton(proportions, [.. streamers.SelectMany((streamer, i) => streamer.Bones(bare, i))]);
        Anatomy = new HumanVolumes(Skeleton, build);
        Clothes = new ClothingBuilder(Anatomy);
        Head = new BoneSpace(HumanBone.Head, Skeleton[HumanBone.Head], (proportions.Height - Skeleton[HumanBone.Head].Y) / 0.2f);
        Hair = new Hair(Head);
        Torso = new BoneSpace(Chest, Skeleton[Neck], Anatomy.Scale);
        Pelvis = new BoneSpace(Hips, Skeleton[Hips], Anatomy.Scale);
        Shoulder = Limb(RightUpperArm, RightUpperArm);
        Wrist = Limb(RightLowerArm, RightHand);
        Knee = Limb(RightUpperLeg, RightLowerLeg);
        Ankle = Limb(RightLowerLeg, RightFoot);
        LeftGrip = Limb(LeftHand, LeftFingers, LeftLowerArm);
    }

    public Skeleton Skeleton { get; }

    protected HumanVolumes Anatomy { get; }

    protected ClothingBuilder Clothes { get; }

    protected Hair Hair { get; }

    /// <summary>Scaled with the head: the chin is near -0.03, the eyes at 0.08, the crown at 0.20.</summary>
    protected BoneSpace Head { get; }

    /// <summary>On the chest, from the base of the neck: the breastbone is near -0.15, the waist near -0.40.</summary>
    protected BoneSpace Torso { get; }

    protected BoneSpace Pelvis { get; }

    /// <summary>On the right upper arm. In all limb spaces +y runs up the limb, +x outward and +z forward.</summary>
    protected BoneSpace Shoulder { get; }

    /// <summary>On the right forearm; the elbow is near 0.28.</summary>
    protected BoneSpace Wrist { get; }

    /// <summary>On the right thigh.</summary>
    protected BoneSpace Knee { get; }

    /// <summary>On the right shin; the knee is near 0.42.</summary>
    protected BoneSpace Ankle { get; }

    /// <summary>At the left knuckles, with +x toward the palm.</summary>
    protected BoneSpace LeftGrip { get; }

    /// <summary>What the character always wears.</summary>
    public abstract IEnumerable<BodyPiece> Pieces();

    /// <summary>What it can put on and take off, by name.</summary>
    public virtual IEnumerable<(string Name, BodyPiece Piece)> Gear() => [];

    protected BodyPiece HeadWith(Face face) => new HeadBuilder(Anatomy, Head, face).Build();

    /// <summary>A piece in the colours of its volumes; the decal paints over them.</summary>
    protected BodyPiece Piece(string name, int triangles, SdfVolume[] volumes, Func<PaintPoint, Color, Color>? decal = null) =>
        new(name, volumes)
        {
            Paint = decal is null ? volumes.ColorAt : point => decal(point, volumes.ColorAt(point)),
            VoxelSize = 0.009f * Anatomy.Scale,
            NormalSmoothing = 0.010f * Anatomy.Scale,
            Triangles = triangles,
        };

    /// <summary>A <see cref="Piece"/> on the right side that is mirrored to the left; the triangles are those of one side.</summary>
    protected BodyPiece Pair(string name, int triangles, SdfVolume[] volumes, Func<PaintPoint, Color, Color>? decal = null) =>
        Piece(name, triangles, volumes, decal) with { IsMirrored = true };

    /// <summary>The signed distance to the armhole, negative on the arms.</summary>
    protected float Sleeve(PaintPoint point)
    {
        var off = (point.Position with { X = MathF.Abs(point.Position.X) } - Skeleton[RightUpperArm]) / Anatomy.Scale;
        return MathF.Max(0f, -off.Y - 0.06f) * 0.62f - off.Y * 0.15f - off.X - 0.012f;
    }

    /// <summary>
    /// The signed distance to the front opening of a jacket: a V from the collar down to the given height in torso space.
    /// </summary>
    protected float Neckline(PaintPoint point, float depth, float width)
    {
        var at = Torso.Local(point.Position);
        return MathF.Max((MathF.Abs(at.X) - width * (1f + at.Y / depth)) * 0.9f, -at.Z);
    }

    /// <summary>The signed distance to a stripe down the outside of both legs.</summary>
    protected float SideStripe(PaintPoint point, float breadth)
    {
        var at = (point.Position.Y > Skeleton[RightLowerLeg].Y ? Knee : Ankle).Folded(point).Position;
        return MathF.Max(MathF.Abs(at.Z) - breadth * 0.5f, -at.X);
    }

    /// <summary>The cloth of the streamer with the given index, with its half width at the root and at the end.</summary>
    protected SdfVolume StreamerCloth(int index, float rootWidth, float endWidth)
    {
        var first = Skeleton.HumanBoneCount + index * Streamer.BoneCount;
        var bones = Enumerable.Range(first, Streamer.BoneCount).Select(static bone => (HumanBone)bone).ToArray();
        var cloth = new SdfLoft(Skeleton[bones[0]], Skeleton[bones[^1]], Anatomy.Inflated(
            0f, new(0f, rootWidth, 0.014f), new(0.85f, endWidth, 0.012f), new(1f, endWidth * 0.3f, 0.011f)));
        return new SdfVolume(cloth, [(HumanBone)Skeleton.Bones[first].Parent, .. bones[..^1]]) { Blend = 0.004f };
    }

    /// <summary>The space of a shield on the left forearm: +z is outward, +y points to the hand.</summary>
    protected BoneSpace ShieldSpace(float along, float off)
    {
        var (elbow, wrist) = (Skeleton[LeftLowerArm], Skeleton[LeftHand]);
        var direction = Vector3.Normalize(wrist - elbow);
        var outward = Vector3.Normalize(Vector3.Cross(direction, Vector3.UnitZ));
        return new BoneSpace(LeftLowerArm, Vector3.Lerp(elbow, wrist, along) + outward * off, Anatomy.Scale,
            Maths.LookRotation(outward, direction));
    }

    private BoneSpace Limb(HumanBone bone, HumanBone origin, HumanBone? axis = null)
    {
        var up = Vector3.Normalize(Skeleton[axis ?? bone] - Skeleton[(axis ?? bone) + 1]);
        return new BoneSpace(bone, Skeleton[origin], Anatomy.Scale, Maths.LookRotation(Maths.ProjectOnPlane(Vector3.UnitZ, up), up));
    }
}
