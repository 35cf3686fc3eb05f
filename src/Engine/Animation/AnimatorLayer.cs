namespace Skyline.Engine.Animation;

/// <summary>The state of one body mask: an action, or the first stance whose condition holds.</summary>
internal sealed class AnimatorLayer(Animator animator, BodyMask part, Inertializer momentum)
{
    private MotionPlayer _player = new(animator, momentum);
    private MotionPlayer _interrupted = new(animator, momentum);
    private Stance? _stance;

    /// <summary>The playing action; null during a stance.</summary>
    public AnimatorAction? Action
    {
        get;
        private set
        {
            var before = field;
            field = value;
            before?.OnExit?.Invoke(animator);
            value?.OnEnter?.Invoke(animator);
        }
    }

    public bool IsEmpty => _player.Motion is null;

    public bool IsGait => _player.Motion is { IsGait: true };

    public void Play(AnimatorAction action, double firedAt)
    {
        Action = action;
        _stance = null;
        momentum.BeginTransition(action.FadeIn);
        _player.Start(action.Motion, firedAt + action.Leisure * animator.Rhythm, action.Speed);
        _interrupted.Start(null, firedAt);
    }

    /// <summary>Ends the action; the next <see cref="UpdateTransitions"/> finds the stance.</summary>
    public void Stop()
    {
        _interrupted.Start(null, 0);
        if (Action is { } action)
        {
            momentum.BeginTransition(action.FadeOut);
            Action = null;
        }
    }

    /// <summary>Ends a finished or cancelled action and selects the current stance.</summary>
    public void UpdateTransitions(List<Stance> stances, double now)
    {
        if (Action is { } action)
        {
            if (action.While?.Invoke(animator) == false || (_player.IsOver && !action.Motion.Clips[0].HoldsLastPose))
            {
                Stop();
            }
            else if (_player.Time >= action.Motion.Clips[0].InterruptibleFrom && animator.WantsToMove)
            {
                Leave(action);
            }
            else
            {
                return;
            }
        }

        var stance = Find(stances);
        if (stance != _stance || _player.Motion != stance?.Motion)
        {
            momentum.BeginTransition(stance?.Fade ?? _stance?.Fade ?? 0f);
            _stance = stance;
            _player.Start(stance?.Motion, now, from: animator.Rhythm);
        }
    }

    public void Advance(double now, float seconds)
    {
        _player.Advance(now, seconds);
        _interrupted.AdvanceEvents(now, seconds);
    }

    public void Sample(PoseBlend blend)
    {
        blend.Clear();
        _player.Sample(blend);
    }

    /// <summary>
    /// A moving character skips the tail of its action. The events still fire, since callers that wait for the action's length rely on
    /// them.
    /// </summary>
    private void Leave(AnimatorAction action)
    {
        momentum.BeginTransition(action.FadeOut);
        Action = null;
        (_player, _interrupted) = (_interrupted, _player);
    }

    private Stance? Find(List<Stance> stances)
    {
        foreach (var stance in stances)
        {
            if (stance.Mask == part && stance.When?.Invoke(animator) != false)
            {
                return stance;
            }
        }

        return null;
    }
}
