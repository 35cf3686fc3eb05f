/*
 * Holds the particle effect for subclasses, whose SetPower turns a power value into changes on
 * that effect.
 */
using Skyline.Engine.Drawing.Effects;

namespace Skyline.Utilities.Effects;

/// <summary>Changes the particles of an effect.</summary>
public abstract class EffectElementModificator(ParticleEffect particleSystem) : IEffectElementModificator
{
    protected ParticleEffect ParticleSystem => particleSystem;

    public abstract void SetPower(float power);
}
