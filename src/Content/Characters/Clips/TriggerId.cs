using Skyline.Presentation.Animation;

namespace Skyline.Content.Characters.Clips;

/// <summary>Names an animator trigger, both where a set maps it to clips and where a skill fires it.</summary>
public readonly record struct TriggerId(string Name)
{
    public AnimatorTriggerInfo this[int variant] => new(Name, variant);

    public static implicit operator string(TriggerId trigger) => trigger.Name;

    public static implicit operator AnimatorTriggerInfo(TriggerId trigger) => trigger[0];
}
