using Skyline.Engine.Drawing.Effects;
using Skyline.Engine.Numerics;

namespace Skyline.Utilities.Effects;

/// <summary>Scales particle start size with power.</summary>
public sealed class EffectElementModificator3dSize(ParticleEffect particleSystem) : EffectElementModificator(particleSystem)
{
    /// <summary>Minimum start size at zero and at full power.</summary>
    public (float Weak, float Strong) MinSizeRange { get; init; } = (1f, 1f);

    /// <summary>Maximum start size at zero and at full power.</summary>
    public (float Weak, float Strong) MaxSizeRange { get; init; } = (1f, 1f);

    public override void SetPower(float power) => ParticleSystem.Plan = ParticleSystem.Plan with
    {
        Size = (Maths.Lerp(MinSizeRange.Weak, MinSizeRange.Strong, power), Maths.Lerp(MaxSizeRange.Weak, MaxSizeRange.Strong, power)),
    };
}
