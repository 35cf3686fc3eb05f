using Skyline.Engine.Drawing;
using Skyline.Engine.Drawing.Effects;

namespace Skyline.Utilities.Effects;

/// <summary>Binds particle effects to skinned meshes.</summary>
public static class ParticleSystemUtility
{
    /// <summary>Emits from the mesh surface; null restores emission from the effect's own object.</summary>
    public static void SetSkinnedMesh(this ParticleEffect particleSystem, SkinnedRenderer? meshRenderer) =>
        particleSystem.Body = meshRenderer;
}
