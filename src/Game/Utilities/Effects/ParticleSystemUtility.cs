using Skyline.Engine.Drawing;
using Skyline.Engine.Drawing.Effects;

namespace Skyline.Utilities.Effects;

/// <summary>Ties particles to bodies.</summary>
public static class ParticleSystemUtility
{
    /// <summary>Lets the particles be born all over a body; with none, at their own object again.</summary>
    public static void SetSkinnedMesh(this ParticleEffect particleSystem, SkinnedRenderer? meshRenderer) =>
        particleSystem.Body = meshRenderer;
}
