namespace Skyline.Presentation.Animation;

/// <summary>How long the variants of one trigger last.</summary>
public sealed record AnimationDurationsPack(string TriggerName, IReadOnlyList<AnimationDurationsPack.AnimationDuration> Durations)
{
    /// <summary>One variant: its total duration, and the time from its hit to its end.</summary>
    public readonly record struct AnimationDuration(int Index, float Duration, float DurationAfterHit);

    public AnimationDuration? Find(int index)
    {
        for (var i = 0; i < Durations.Count; i++)
        {
            if (Durations[i].Index == index)
            {
                return Durations[i];
            }
        }

        return null;
    }
}
