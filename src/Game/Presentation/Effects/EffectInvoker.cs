using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Effects;

/// <summary>Plays effects at its object's position.</summary>
public sealed class EffectInvoker : Component
{
    private EffectsPoolsManger _effectsPoolsManger = null!;

    [Inject]
    public void Construct(EffectsPoolsManger effectsPoolsManger) => _effectsPoolsManger = effectsPoolsManger;

    /// <summary>Does nothing without a preset, or where the effect has no pool.</summary>
    public void PlayEffect(EffectPreset? preset)
    {
        if (preset is not null)
        {
            _effectsPoolsManger.RetrieveElement<EffectPoolableElement>(preset.Effect.Tag, element => Fit(element, preset));
        }
    }

    private void Fit(EffectPoolableElement element, EffectPreset preset)
    {
        element.Lifetime = preset.Lifetime;
        if (preset.SetScale)
        {
            element.Object.LocalScale = preset.Scale;
        }

        var offset = preset.AttachToBoneTranslation ? Vector3.Transform(preset.Offset, Object.Rotation) : preset.Offset;
        element.Object.SetPositionAndRotation(Object.Position + offset, Object.Rotation * Maths.Euler(preset.Rotation));
        var isAttached = preset.AttachToBoneRotation || preset.AttachToBoneTranslation;
        element.Object.SetParent(isAttached ? Object : null);
    }
}
