using Skyline.Presentation.Animation;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds an animator trigger.</summary>
public sealed class AnimationTriggerSharedVariable(AnimatorTriggerInfo? value = null) : GenericSharedVariable<AnimatorTriggerInfo?>(value)
{
    public static implicit operator AnimationTriggerSharedVariable(AnimatorTriggerInfo value) => new(value);
}
