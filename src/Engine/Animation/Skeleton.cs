using System.Numerics;

namespace Skyline.Engine.Animation;

/// <summary>
/// The joints of one character, in a resting pose with the arms half lowered, the palms to the thighs and the thumbs ahead.
/// The <see cref="HumanBone"/>s come first, bones of its gear follow.
/// </summary>
public sealed class Skeleton
{
    public const int HumanBoneCount = (int)HumanBone.RightToes + 1;

    private readonly Bone[] _bones;
    private readonly Vector3[] _offsets;
    private readonly Dictionary<string, int> _indices = [];

    public Skeleton(HumanProportions? proportions = null, params ReadOnlySpan<Bone> gear)
    {
        Proportions = proportions ?? new HumanProportions();
        _bones = [.. ReferenceSkeleton.Build(Proportions), .. gear];
        _offsets = new Vector3[_bones.Length];
        for (var i = 0; i < _bones.Length; i++)
        {
            var bone = _bones[i];
            if (bone.Parent >= i)
            {
                throw new ArgumentException($"The bone '{bone.Name}' must come after its parent.", nameof(gear));
            }

            _offsets[i] = bone.Parent < 0 ? bone.Rest : bone.Rest - _bones[bone.Parent].Rest;
            _indices.Add(bone.Name, i);
        }
    }

    public HumanProportions Proportions { get; }

    public int Count => _bones.Length;

    /// <summary>Hip height relative to the reference skeleton.</summary>
    public float Size => _bones[0].Rest.Y / ReferenceSkeleton.HipsHeight;

    public ReadOnlySpan<Bone> Bones => _bones;

    /// <summary>Rest positions relative to the parent.</summary>
    public ReadOnlySpan<Vector3> Offsets => _offsets;

    public Vector3 this[HumanBone bone] => _bones[(int)bone].Rest;

    /// <summary>The index of a bone, or -1.</summary>
    public int IndexOf(string name) => _indices.GetValueOrDefault(name, -1);
}
