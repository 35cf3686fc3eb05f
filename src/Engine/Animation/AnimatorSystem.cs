using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Engine.Animation;

/// <summary>Updates all enabled animators: time and events first, root motion later in the frame.</summary>
public sealed class AnimatorSystem
{
    private readonly List<Animator> _animators = [];

    internal AnimatorSystem(Runtime runtime)
    {
        runtime.On(FramePhase.ClipEvents, () => ForEach(static a => a.Advance()));
        runtime.On(FramePhase.Poses, () => ForEach(static a => a.Finish()));
    }

    /// <summary>Scratch buffer shared by all animators.</summary>
    internal PoseBlend Blend { get; } = new();

    internal void Add(Animator animator)
    {
        if (!_animators.Contains(animator))
        {
            _animators.Add(animator);
        }
    }

    private static void Guard(Animator animator, Action<Animator> step)
    {
        try
        {
            step(animator);
        }
        catch (Exception error)
        {
            Log.Error(animator.ToString(), error);
        }
    }

    private void ForEach(Action<Animator> step)
    {
        // Event handlers may enable and disable animators: new ones wait for the next pass, disabled ones are removed after it.
        var count = _animators.Count;
        for (var i = 0; i < count; i++)
        {
            if (_animators[i].IsRunning)
            {
                Guard(_animators[i], step);
            }
        }

        _animators.RemoveAll(static a => !a.IsRunning);
    }
}
