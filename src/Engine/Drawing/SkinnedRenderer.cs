using System.Numerics;
using Skyline.Engine.Animation;

namespace Skyline.Engine.Drawing;

/// <summary>Renders a skinned mesh.</summary>
public sealed class SkinnedRenderer : Renderer
{
    private Matrix4x4[] _palette = [];

    public SkinnedRenderer()
    {
    }

    public SkinnedRenderer(MeshLevels levels, Material material, int boneCount)
    {
        Levels = levels;
        Material = material;
        Palette = new Matrix4x4[boneCount];
        Array.Fill(Palette, Matrix4x4.Identity);
    }

    /// <summary>All LODs share one skeleton.</summary>
    public MeshLevels Levels { get; set; } = null!;

    /// <summary>
    /// The skinning matrices, from bind pose to current pose in object space. The animator's if there is one; otherwise the caller fills
    /// them.
    /// </summary>
    public Matrix4x4[] Palette
    {
        get => Animator?.Palette ?? _palette;
        set => _palette = value;
    }

    /// <summary>Several renderers can share one animator.</summary>
    public Animator? Animator { get; set; }

    /// <summary>How far the posed mesh may extend from the object's position, for culling.</summary>
    public float Reach { get; set; } = 2.5f;
}
