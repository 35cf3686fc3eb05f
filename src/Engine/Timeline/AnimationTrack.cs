using Skyline.Engine.Animation;

namespace Skyline.Engine.Timeline;

/// <summary>Plays actions on the bound animator, which ignores the game's triggers meanwhile.</summary>
public sealed class AnimationTrack : Track
{
    private int _next;
    private float _speed;

    /// <summary>Sorted by time; a null action returns to the stance.</summary>
    public List<(float Time, AnimatorAction? Action)> Cues { get; init; } = [];

    protected internal override void Begin()
    {
        _next = 0;
        if (Binding is Animator animator)
        {
            _speed = animator.Speed;
            animator.IgnoresTriggers = true;
        }
    }

    protected internal override void Evaluate(TimelineDirector director)
    {
        if (Binding is not Animator { IsAlive: true } animator)
        {
            return;
        }

        animator.Speed = director.Speed;
        for (; _next < Cues.Count && Cues[_next].Time <= director.Time; _next++)
        {
            animator.Play(Cues[_next].Action);
        }
    }

    protected internal override void End()
    {
        if (Binding is Animator { IsAlive: true } animator)
        {
            animator.Speed = _speed;
            animator.IgnoresTriggers = false;
            animator.Play(null);
        }
    }
}
