using Skyline.Engine.Animation;
using Skyline.Units.Conditions;

namespace Skyline.Presentation.Animation;

/// <summary>Animator data shared by all units: clip durations and the variants picked at random.</summary>
public sealed class UnitAnimatorPreset(TriggerTable clips)
{
    /// <summary>Whether an idle unit may play special idles.</summary>
    public required IUnitCondition CanStartIdleAnimation { get; init; }

    public int[] DefaultHits { get; init; } = [0, 1];

    /// <summary>Nothing reads it.</summary>
    public int[] DefaultDefends { get; init; } = [0, 1, 2];

    /// <summary>Nothing reads it.</summary>
    public int[] DefaultEvasions { get; init; } = [0];

    public int[] DefaultDeaths { get; init; } = [0, 1];

    /// <summary>Nothing reads it.</summary>
    public int[] DefaultStandUp { get; init; } = [0];

    public AnimationsDurationList TriggerDurations { get; } = new(clips);

    public float GetDuration(string trigger, int index) => TriggerDurations.GetDuration(trigger, index);

    public float GetDurationAfterHit(string trigger, int index) => TriggerDurations.GetDurationAfterHit(trigger, index);
}
