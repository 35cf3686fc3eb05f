using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;

namespace Skyline.Presentation.Effects;

/// <summary>Scales particle start size with power.</summary>
public sealed class EffectElementModificator3dSize(ParticleEffect particleSystem) : EffectElementModificator(particleSystem)
{
    /// <summary>Minimum start size at zero and at full power.</summary>
    public (float Weak, float Strong) MinSizeRange { get; init; } = (1f, 1f);

    /// <summary>Maximum start size at zero and at full power.</summary>
    public (float Weak, float Strong) MaxSizeRange { get; init; } = (1f, 1f);

    public override void SetPower(float power) => ParticleSystem.Settings = ParticleSystem.Settings with
    {
        Size = (Maths.Lerp(MinSizeRange.Weak, MinSizeRange.Strong, power), Maths.Lerp(MaxSizeRange.Weak, MaxSizeRange.Strong, power)),
    };
}
