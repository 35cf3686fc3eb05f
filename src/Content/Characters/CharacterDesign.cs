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
    /// <param name="gear">Makes the bones of loose gear, given the body without them.</param>
    protected CharacterDesign(HumanProportions proportions, HumanBuild build, Func<Skeleton, Bone[]>? gear = null)
    {
        var bare = new Skeleton(proportions);
        Skeleton = gear is null ? bare : new Skeleton(proportions, gear(bare));
        Anatomy = new HumanVolumes(Skeleton, build);
        Clothes = new ClothingBuilder(Anatomy);
        Head = new HeadSpace(Skeleton);
    }

    public Skeleton Skeleton { get; }

    protected HumanVolumes Anatomy { get; }

    protected ClothingBuilder Clothes { get; }

    protected HeadSpace Head { get; }

    /// <summary>What the character always wears.</summary>
    public abstract IEnumerable<BodyPiece> Pieces();

    /// <summary>What it can put on and take off, by name.</summary>
    public virtual IEnumerable<(string Name, BodyPiece Piece)> Gear() => [];

    /// <summary>How far along a limb a point is: 0 at the first joint, 1 at the second one; the same on both sides.</summary>
    protected float Along(HumanBone from, HumanBone to, Vector3 at)
    {
        var way = Skeleton[to] - Skeleton[from];
        return Vector3.Dot(at with { X = MathF.Abs(at.X) } - Skeleton[from], way) / way.LengthSquared();
    }

    /// <summary>How far a point is outward and ahead of the middle of a limb; the same on both sides.</summary>
    protected Vector2 Around(HumanBone from, HumanBone to, Vector3 at)
    {
        var off = at with { X = MathF.Abs(at.X) } - Vector3.Lerp(Skeleton[from], Skeleton[to], Math.Clamp(Along(from, to, at), 0f, 1f));
        return new Vector2(off.X, off.Z);
    }

    /// <summary>The distance to a stripe that runs down the outside of both legs.</summary>
    protected float SideStripe(Vector3 at, float ahead, float breadth)
    {
        var off = at.Y > Skeleton[RightLowerLeg].Y ? Around(RightUpperLeg, RightLowerLeg, at) : Around(RightLowerLeg, RightFoot, at);
        return MathF.Max(MathF.Abs(off.Y - ahead) - breadth * 0.5f, -off.X);
    }

    /// <summary>A bone chain between two points, parented to a human bone; the last bone marks the end.</summary>
    protected static IEnumerable<Bone> BoneChain(Skeleton bare, int first, string name, HumanBone root, Vector3 from, Vector3 to, int joints)
    {
        var scale = bare.Proportions.Height / 1.8f;
        return Enumerable.Range(0, joints + 1).Select(i => new Bone(
            $"{name}{i}", i == 0 ? (int)root : first + i - 1, bare[root] + Vector3.Lerp(from, to, i / (float)joints) * scale));
    }

    protected HumanBone GearBone(string name) => (HumanBone)Skeleton.IndexOf(name);

    /// <summary>Position and rotation of a shield on the left forearm: +z is outward, +y points to the hand.</summary>
    protected (Vector3 Center, Quaternion Turn) ShieldMount(float along, float off)
    {
        var (elbow, wrist) = (Skeleton[LeftLowerArm], Skeleton[LeftHand]);
        var way = Vector3.Normalize(wrist - elbow);
        var outward = Vector3.Normalize(Vector3.Cross(way, Vector3.UnitZ));
        return (Vector3.Lerp(elbow, wrist, along) + outward * off, Maths.LookRotation(outward, way));
    }

    /// <summary>A rigid volume attached to a bone.</summary>
    protected static SdfVolume On(HumanBone bone, SdfShape shape, float blend = 0.004f) => new(shape, bone) { Blend = blend };

    protected static SdfVolume Cut(HumanBone bone, SdfShape shape, float blend = 0.004f) => On(bone, shape, blend) with { Operation = CsgOperation.Subtract };

    protected static SdfVolume Keep(SdfShape shape, float blend = 0.004f) => new(shape) { Blend = blend, Operation = CsgOperation.Intersect };
}
