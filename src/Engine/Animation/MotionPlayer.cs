using System.Numerics;
using Skyline.Engine.Core.Time;

namespace Skyline.Engine.Animation;

/// <summary>Plays one motion: blends its clips, raises their events and extracts root motion.</summary>
internal sealed class MotionPlayer(Animator animator, Inertializer momentum)
{
    private const int MaxClips = 24;

    /// <summary>Cycles per second; faster legs only flicker.</summary>
    private const float MaxCadence = 3.2f;

    /// <summary>A weight change this large in one frame is inertialized like a transition.</summary>
    private const float WeightJump = 0.25f;
    private const float WeightJumpFade = 0.14f;

    /// <summary>Gait phase at which walking starts: one foot planted, the other passing.</summary>
    private const float FirstStep = 0.28f;

    /// <summary>How much the length of steps differs by rhythm: even those who start together drift apart.</summary>
    private const float StepVariety = 0.12f;

    private readonly float[] _weights = new float[MaxClips];
    private double _startedAt;
    private float _speed = 1f;
    private double _raisedTo;
    private float _cycle;
    private float? _firstStepDistance;
    private int _leader;

    public Motion? Motion { get; private set; }

    public double Time { get; private set; }

    public bool IsOver => Motion is { Loops: false } && Time + Clock.Tolerance >= Motion.Length;

    /// <summary>The clip with the highest weight; only it raises events.</summary>
    private SkeletalClip Leader => Motion!.Clips[_leader];

    /// <param name="motion">Null for none.</param>
    /// <param name="now">When it starts.</param>
    /// <param name="speed">A multiplier.</param>
    /// <param name="from">The part of a loop that has passed already.</param>
    public void Start(Motion? motion, double now, float speed = 1f, float from = 0f)
    {
        _speed = speed;
        Motion = motion;
        _startedAt = now;
        Time = motion is { Loops: true } ? from * motion.Length : 0;
        // An event at the very start is still to come.
        _raisedTo = Time > 0 ? Time : -1;
        _leader = 0;
        if (motion is not null)
        {
            motion.ComputeWeights(animator, _weights);
            UpdateWeights(motion);
        }
    }

    /// <summary>Advances by at most the given seconds, less if the motion started within the frame.</summary>
    public void Advance(double now, float seconds)
    {
        if (Motion is not { } motion)
        {
            return;
        }

        UpdateWeights(motion);
        var stride = Stride(motion);
        if (stride > 0.01f)
        {
            AdvanceCycle(MathF.Min(PartOfCycle(stride), MaxCadence * animator.FrameTime));
            return;
        }

        _cycle = FirstStep;
        _firstStepDistance = 0f;
        var from = Time;
        Time += Passed(now, seconds);
        if (Leader.Root is { } root)
        {
            var (step, angle) = root.Between(from, Time);
            animator.AddRootMotion(step, angle);
        }

        RaiseUpTo(Time + Clock.Tolerance);
    }

    /// <summary>Raises the remaining events of an interrupted motion.</summary>
    public void AdvanceEvents(double now, float seconds)
    {
        if (Motion is not null && !IsOver)
        {
            Time += Passed(now, seconds);
            RaiseUpTo(Time + Clock.Tolerance);
        }
    }

    public void Sample(PoseBlend blend)
    {
        if (Motion is not { } motion)
        {
            return;
        }

        UpdateWeights(motion);
        for (var i = 0; i < motion.Clips.Length; i++)
        {
            if (_weights[i] > 0.01f)
            {
                var clip = motion.Clips[i];
                clip.AddTo(blend, TimeIn(clip), _weights[i]);
            }
        }
    }

    private void UpdateWeights(Motion motion)
    {
        Span<float> weights = stackalloc float[motion.Clips.Length];
        motion.ComputeWeights(animator, weights);
        _leader = 0;
        for (var i = 0; i < weights.Length; i++)
        {
            _leader = weights[i] > weights[_leader] ? i : _leader;
            if (!motion.IsGait && weights[i] - _weights[i] > WeightJump)
            {
                momentum.BeginTransition(WeightJumpFade);
            }
        }

        weights.CopyTo(_weights);
    }

    private float TimeIn(SkeletalClip clip)
    {
        if (clip.Travel != Vector3.Zero)
        {
            return (animator.Rhythm > 0.5f ? (_cycle + 0.5f) % 1f : _cycle) * clip.Length;
        }

        return (float)(clip.Loops ? Time % clip.Length : Math.Min(Time, clip.Length));
    }

    /// <summary>Distance covered by one cycle of the blend.</summary>
    private float Stride(Motion motion)
    {
        var stride = 0f;
        for (var i = 0; i < motion.Clips.Length; i++)
        {
            stride += _weights[i] * motion.Clips[i].Travel.Length();
        }

        return stride * animator.Size * (1f + StepVariety * MathF.IEEERemainder(animator.Rhythm, 1f));
    }

    /// <summary>During the first step the stride is still growing, so the phase comes from the total distance.</summary>
    private float PartOfCycle(float stride)
    {
        _firstStepDistance = _cycle < 0.5f ? _firstStepDistance + animator.StepLength : null;
        return _firstStepDistance is { } distance ? MathF.Max(0f, FirstStep + distance / stride - _cycle) : animator.StepLength / stride;
    }

    private void AdvanceCycle(float part)
    {
        var from = _cycle;
        var to = from + part;
        _cycle = to - MathF.Floor(to);
        if (Leader is { } clip && clip.Travel != Vector3.Zero)
        {
            Raise(clip, from * clip.Length, to * clip.Length);
        }
    }

    private double Passed(double now, float seconds) => Math.Clamp(now - _startedAt, 0, seconds) * _speed;

    private void RaiseUpTo(double time)
    {
        var clip = Leader;
        var start = clip.Loops && _raisedTo >= 0 ? Math.Floor(_raisedTo / clip.Length) * clip.Length : 0;
        var after = _raisedTo - start;
        // Set first: a handler may start another motion.
        _raisedTo = time;
        Raise(clip, after, time - start);
    }

    /// <summary>Raises the events in (after, upTo] in order, across loops.</summary>
    private void Raise(SkeletalClip clip, double after, double upTo)
    {
        if (clip.Events.IsEmpty)
        {
            return;
        }

        for (var round = 0; round * clip.Length <= upTo; round++)
        {
            foreach (var e in clip.Events)
            {
                var moment = e.Time + round * (double)clip.Length;
                if (moment > after && moment <= upTo && !animator.Raise(e))
                {
                    return;
                }
            }

            if (!clip.Loops)
            {
                return;
            }
        }
    }
}
