using Skyline.Engine.Animation;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Presentation.Animation;

/// <summary>How long every variant of every trigger lasts, as the clips themselves say.</summary>
public sealed class AnimationsDurationList(TriggerTable clips)
{
    private readonly Dictionary<string, AnimationDurationsPack> _triggerPacks = clips.Timings
        .GroupBy(static timing => timing.Trigger)
        .ToDictionary(static trigger => trigger.Key, static trigger => new AnimationDurationsPack(trigger.Key, [.. trigger.Select(Read)]));

    /// <summary>Null for a trigger without clips.</summary>
    public AnimationDurationsPack? Find(string trigger) => _triggerPacks.GetValueOrDefault(trigger);

    /// <summary>Returns 0 for an unknown variant, which is the caller's error.</summary>
    public float GetDuration(string trigger, int index) => Get(trigger, index).Duration;

    /// <inheritdoc cref="GetDuration"/>
    public float GetDurationAfterHit(string trigger, int index) => Get(trigger, index).DurationAfterHit;

    private static AnimationDurationsPack.AnimationDuration Read(TriggerTiming timing) =>
        new(timing.Variant, timing.Length, timing.AfterHit);

    private AnimationDurationsPack.AnimationDuration Get(string trigger, int index)
    {
        if (Find(trigger)?.Find(index) is { } duration)
        {
            return duration;
        }

        DevLogs.LogError($"Trigger {trigger} {index} not inited in animator preset");
        return default;
    }
}
