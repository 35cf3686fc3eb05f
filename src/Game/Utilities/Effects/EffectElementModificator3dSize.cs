using Skyline.Engine.Drawing.Effects;
using Skyline.Engine.Numerics;

namespace Skyline.Utilities.Effects;

/// <summary>Lets particles be born larger, the more power there is.</summary>
public sealed class EffectElementModificator3dSize(ParticleEffect particleSystem) : EffectElementModificator(particleSystem)
{
    /// <summary>The size of the smallest particles, without power and with all of it.</summary>
    public (float Weak, float Strong) MinSizeRange { get; init; } = (1f, 1f);

    /// <summary>The size of the largest particles, without power and with all of it.</summary>
    public (float Weak, float Strong) MaxSizeRange { get; init; } = (1f, 1f);

    public override void SetPower(float power) => ParticleSystem.Plan = ParticleSystem.Plan with
    {
        Size = (Maths.Lerp(MinSizeRange.Weak, MinSizeRange.Strong, power), Maths.Lerp(MaxSizeRange.Weak, MaxSizeRange.Strong, power)),
    };
}
