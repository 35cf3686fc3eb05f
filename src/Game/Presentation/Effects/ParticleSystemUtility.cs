using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;

namespace Skyline.Presentation.Effects;

/// <summary>Binds particle effects to skinned meshes.</summary>
public static class ParticleSystemUtility
{
    /// <summary>Emits from the mesh surface; null restores emission from the effect's own object.</summary>
    public static void SetSkinnedMesh(this ParticleEffect particleSystem, SkinnedRenderer? meshRenderer) =>
        particleSystem.EmitterMesh = meshRenderer;
}
