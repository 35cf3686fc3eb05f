/*
 * Drives a scale animation with a coroutine. StartScaling replaces a running coroutine with a new
 * one; Scale advances the time by a frame at a time, and Apply turns the fraction into a scale for
 * the objects. Finish clears the coroutine and raises StopEvent, both when a single run ends and
 * when the component is disabled midway.
 */
using System.Collections;
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Utilities.UiAnimations;

/// <summary>Animates objects between two scales, once or in a loop.</summary>
public sealed class UIScalableObject : Component
{
    private IEnumerator? _scaling;

    /// <summary>Raised when the animation ends or its object is hidden.</summary>
    public event Action? StopEvent;

    /// <summary>What a looping animation does at its end.</summary>
    public enum LoopMode
    {
        PingPong = 0,
        Repeat = 1,
    }

    /// <summary>How time maps to progress.</summary>
    public enum MoveType
    {
        Linear = 0,
        Curve = 1,
    }

    /// <summary>Empty scales this component's own object.</summary>
    public IReadOnlyList<SceneObject> ObjectsForScale { get; init; } = [];

    /// <summary>Starts whenever the component is enabled.</summary>
    public bool PlayOnAwake { get; init; } = true;

    public bool Loop { get; init; } = true;

    public LoopMode LoopType { get; init; }

    public Vector3 StartScale { get; init; }

    public Vector3 FinalScale { get; init; }

    /// <summary>Seconds from one scale to the other.</summary>
    public float AnimationLength { get; set; }

    public MoveType Type { get; init; }

    /// <summary>Used with <see cref="MoveType.Curve"/>.</summary>
    public Curve? Curve { get; init; }

    /// <summary>
    /// The duration is kept in AnimationLength, so later enables use it too. Replacing a running
    /// animation doesn't raise StopEvent.
    /// </summary>
    public void StartScaling(float duration)
    {
        AnimationLength = duration;
        StopCoroutine(_scaling);
        StartCoroutine(_scaling = Scale());
    }

    protected override void OnEnabled()
    {
        if (PlayOnAwake)
        {
            StartScaling(AnimationLength);
        }
    }

    protected override void OnDisabled()
    {
        // After a single run has ended the field is null, so StopEvent isn't raised a second time.
        if (_scaling is not null)
        {
            StopCoroutine(_scaling);
            Finish();
        }
    }

    private IEnumerator Scale()
    {
        var (time, isForward) = (0f, true);
        while (true)
        {
            // A length of 0 counts as complete, which avoids dividing by zero.
            Apply(AnimationLength > 0f ? time / AnimationLength : 1f);
            yield return null;
            time = Math.Clamp(time + (isForward ? 1f : -1f) * Runtime.Clock.FrameTime, 0f, AnimationLength);
            // The exact comparison works because the clamp returns the bound itself. With a length
            // of 0.5 and frames of 0.2, the times are 0, 0.2, 0.4, 0.5. PingPong then keeps the
            // time and turns round, to 0.3, 0.1, 0, while Repeat goes back to 0.
            if (time != (isForward ? AnimationLength : 0f))
            {
                continue;
            }

            if (!Loop)
            {
                Finish();
                yield break;
            }

            (time, isForward) = LoopType == LoopMode.Repeat ? (0f, true) : (time, !isForward);
        }
    }

    private void Apply(float fraction)
    {
        // The curve must be set when Type is Curve, or this throws.
        var progress = Type switch
        {
            MoveType.Linear => fraction,
            MoveType.Curve => Curve!.Evaluate(fraction),
            _ => throw new ArgumentOutOfRangeException(nameof(Type), Type, null),
        };
        // Parts of a curve outside 0 to 1 are cut off, so the scale doesn't overshoot.
        var scale = Vector3.Lerp(StartScale, FinalScale, Math.Clamp(progress, 0f, 1f));
        if (ObjectsForScale.Count == 0)
        {
            Object.LocalScale = scale;
        }

        for (var i = 0; i < ObjectsForScale.Count; i++)
        {
            ObjectsForScale[i].LocalScale = scale;
        }
    }

    private void Finish()
    {
        // Cleared before the event, so that a handler may call StartScaling without its new
        // coroutine being forgotten.
        _scaling = null;
        StopEvent?.Invoke();
    }
}
