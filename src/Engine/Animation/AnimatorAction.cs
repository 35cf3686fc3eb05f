namespace Skyline.Engine.Animation;

/// <summary>What a trigger variant plays, and how the body gets into it and out of it.</summary>
public sealed record AnimatorAction(Motion Motion)
{
    public BodyPart Part { get; init; } = BodyPart.Whole;

    public float Speed { get; init; } = 1f;

    /// <summary>Seconds in which the body comes over from what it did before.</summary>
    public float FadeIn { get; init; } = 0.15f;

    /// <summary>Seconds in which it goes back to its stance.</summary>
    public float FadeOut { get; init; } = 0.25f;

    /// <summary>The action ends as soon as this no longer holds.</summary>
    public Func<Animator, bool>? While { get; init; }

    /// <summary>Called when the body takes the action up, for what belongs to it alone: a tool in the hand, a cape opened.</summary>
    public Action<Animator>? Begun { get; init; }

    /// <summary>Called when the body has left the action, however it came to its end.</summary>
    public Action<Animator>? Ended { get; init; }

    /// <summary>Seconds from the trigger to the end; one round for a motion that loops.</summary>
    public float Length => Motion.Length / Speed;

    public static implicit operator AnimatorAction(Clip clip) => new(clip);

    public static implicit operator AnimatorAction(Motion motion) => new(motion);
}
