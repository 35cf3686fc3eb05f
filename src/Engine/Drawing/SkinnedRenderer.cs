using System.Numerics;
using Skyline.Engine.Animation;

namespace Skyline.Engine.Drawing;

/// <summary>Shows a mesh that bends with its bones.</summary>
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

    /// <summary>All levels use the same bones.</summary>
    public MeshLevels Levels { get; set; } = null!;

    /// <summary>
    /// For each bone, what takes a point from the resting body to the posed one, both in the object's space.
    /// The animator's own where there is one; else whoever moves the body fills it.
    /// </summary>
    public Matrix4x4[] Palette
    {
        get => Animator?.Palette ?? _palette;
        set => _palette = value;
    }

    /// <summary>Who poses the body; several renderers can share one.</summary>
    public Animator? Animator { get; set; }

    /// <summary>How far from the object's place the posed body may reach, for leaving out what is not in sight.</summary>
    public float Reach { get; set; } = 2.5f;
}
