using System.Numerics;
using Skyline.Engine.Animation;

namespace Skyline.Engine.Rendering;

/// <summary>Renders a skinned mesh.</summary>
public sealed class SkinnedRenderer : Renderer
{
    private readonly List<int> _removedBones = [];
    private Matrix4x4[] _boneMatrices = [];

    public SkinnedRenderer()
    {
    }

    public SkinnedRenderer(MeshLods levels, Material material, int boneCount)
    {
        Lods = levels;
        Material = material;
        BoneMatrices = new Matrix4x4[boneCount];
        Array.Fill(BoneMatrices, Matrix4x4.Identity);
    }

    /// <summary>All LODs share one skeleton.</summary>
    public MeshLods Lods { get; set; } = null!;

    /// <summary>
    /// The skinning matrices, from bind pose to current pose in object space. The animator's if there is one; otherwise the caller fills
    /// them.
    /// </summary>
    public Matrix4x4[] BoneMatrices
    {
        get => Animator?.Palette ?? _boneMatrices;
        set => _boneMatrices = value;
    }

    /// <summary>Several renderers can share one animator.</summary>
    public Animator? Animator { get; set; }

    /// <summary>How far the posed mesh may extend from the object's position, for culling.</summary>
    public float BoundingRadius { get; set; } = 2.5f;

    /// <summary>The bones whose vertices collapse into a point.</summary>
    public IReadOnlyList<int> RemovedBones => _removedBones;

    /// <summary>Does nothing if the skeleton has no such bone.</summary>
    public void RemoveBone(string name)
    {
        if (Animator?.Skeleton.IndexOf(name) is >= 0 and var bone && !_removedBones.Contains(bone))
        {
            _removedBones.Add(bone);
        }
    }
}
