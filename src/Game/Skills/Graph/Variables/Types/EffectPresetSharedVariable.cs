using Skyline.Presentation.Effects;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds an effect's preset.</summary>
public sealed class EffectPresetSharedVariable(EffectPreset? value = null) : GenericSharedVariable<EffectPreset?>(value)
{
    public static implicit operator EffectPresetSharedVariable(EffectPreset value) => new(value);
}
