namespace Skyline.Engine.Animation;

/// <summary>What one part of the body does: an action, or the first stance that holds.</summary>
internal sealed class AnimatorLayer(Animator animator, BodyPart part, Momentum momentum)
{
    private readonly MotionPlayer _player = new(animator);
    private Stance? _stance;

    public AnimatorAction? Action { get; private set; }

    public bool IsEmpty => _player.Motion is null;

    public bool IsGait => _player.Motion is { IsGait: true };

    public void Play(AnimatorAction action, double firedAt)
    {
        Action = action;
        _stance = null;
        momentum.Change(action.FadeIn);
        _player.Start(action.Motion, firedAt);
    }

    /// <summary>Ends the action; the next <see cref="Settle"/> finds the stance.</summary>
    public void Stop()
    {
        if (Action is { } action)
        {
            momentum.Change(action.FadeOut);
            Action = null;
        }
    }

    /// <summary>Ends an action that is over or lost its reason, and takes up the stance that holds now.</summary>
    public void Settle(List<Stance> stances, double now)
    {
        if (Action is { } action)
        {
            if (action.While?.Invoke(animator) == false || (_player.IsOver && !action.Motion.Clips[0].Holds) || IsLeft(action))
            {
                Stop();
            }
            else
            {
                return;
            }
        }

        var stance = Find(stances);
        if (stance != _stance || _player.Motion != stance?.Motion)
        {
            momentum.Change(stance?.Fade ?? _stance?.Fade ?? 0f);
            _stance = stance;
            _player.Start(stance?.Motion, now);
        }
    }

    public void Advance(double now, float seconds) => _player.Advance(now, seconds, Action?.Speed ?? 1f);

    public void Sample(PoseBlend blend)
    {
        blend.Clear();
        _player.Sample(blend);
    }

    /// <summary>A body that runs on does not wait for the last poses of its action.</summary>
    private bool IsLeft(AnimatorAction action) =>
        _player.Time >= action.Motion.Clips[0].FreeFrom && animator.WantsToMove;

    private Stance? Find(List<Stance> stances)
    {
        foreach (var stance in stances)
        {
            if (stance.Part == part && stance.When?.Invoke(animator) != false)
            {
                return stance;
            }
        }

        return null;
    }
}
