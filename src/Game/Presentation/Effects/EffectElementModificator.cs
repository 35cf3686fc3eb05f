using Skyline.Engine.Rendering.Effects;

namespace Skyline.Presentation.Effects;

/// <summary>Changes the particles of an effect.</summary>
public abstract class EffectElementModificator(ParticleEffect particleSystem) : IEffectElementModificator
{
    protected ParticleEffect ParticleSystem => particleSystem;

    public abstract void SetPower(float power);
}
