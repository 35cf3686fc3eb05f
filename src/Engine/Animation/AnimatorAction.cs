namespace Skyline.Engine.Animation;

/// <summary>The motion that a trigger variant plays, and its transitions.</summary>
public sealed record AnimatorAction(Motion Motion)
{
    public BodyMask Mask { get; init; } = BodyMask.Whole;

    public float Speed { get; init; } = 1f;

    /// <summary>Seconds within which it begins, sooner or later by the animator's rhythm.</summary>
    public float Leisure { get; init; }

    /// <summary>Transition time into the action, in seconds.</summary>
    public float FadeIn { get; init; } = 0.15f;

    /// <summary>Transition time back to the stance, in seconds.</summary>
    public float FadeOut { get; init; } = 0.25f;

    /// <summary>The action ends as soon as this no longer holds.</summary>
    public Func<Animator, bool>? While { get; init; }

    /// <summary>Called when the action starts, e.g. to show a tool.</summary>
    public Action<Animator>? OnEnter { get; init; }

    /// <summary>Called when the action ends or is interrupted.</summary>
    public Action<Animator>? OnExit { get; init; }

    /// <summary>Duration in seconds; one cycle for a looping motion.</summary>
    public float Length => Motion.Length / Speed;

    public static implicit operator AnimatorAction(SkeletalClip clip) => new(clip);

    public static implicit operator AnimatorAction(Motion motion) => new(motion);
}
