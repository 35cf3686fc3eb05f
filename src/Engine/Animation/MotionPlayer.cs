using System.Numerics;
using Skyline.Engine.Time;

namespace Skyline.Engine.Animation;

/// <summary>The clock of one motion on one body: it mixes its clips, raises their events and gives the way they carry the body.</summary>
internal sealed class MotionPlayer(Animator animator, Momentum momentum)
{
    private const int MostClips = 24;

    /// <summary>Cycles a second. Faster legs only flicker, and at such a speed nobody sees where a foot stands.</summary>
    private const float FastestCadence = 3.2f;

    /// <summary>A clip that gains this share of a mix at a stroke is as good as another motion, and is swung into like one.</summary>
    private const float Leap = 0.25f;
    private const float SecondsAfterLeap = 0.14f;

    /// <summary>The part of the cycle at which a body sets off: one foot stands below it, the other passes by.</summary>
    private const float FirstStep = 0.28f;

    private readonly float[] _weights = new float[MostClips];
    private double _startedAt;
    private float _speed = 1f;
    private double _raisedTo;
    private float _cycle;
    private float? _firstWay;
    private int _leader;

    public Motion? Motion { get; private set; }

    public double Time { get; private set; }

    public bool IsOver => Motion is { Loops: false } && Time + Clock.Tolerance >= Motion.Length;

    /// <summary>The clip that counts most; it alone raises events.</summary>
    private Clip Leader => Motion!.Clips[_leader];

    public void Start(Motion? motion, double now, float speed = 1f)
    {
        _speed = speed;
        Motion = motion;
        _startedAt = now;
        Time = 0;
        // An event at the very start is still to come.
        _raisedTo = -1;
        _leader = 0;
        if (motion is not null)
        {
            motion.Weigh(animator, _weights);
            Weigh(motion);
        }
    }

    /// <summary>Goes on by at most the given seconds; a motion that began later than that only by what has passed since.</summary>
    public void Advance(double now, float seconds)
    {
        if (Motion is not { } motion)
        {
            return;
        }

        Weigh(motion);
        var stride = Stride(motion);
        if (stride > 0.01f)
        {
            AdvanceCycle(MathF.Min(PartOfCycle(stride), FastestCadence * animator.FrameTime));
            return;
        }

        (_cycle, _firstWay) = (FirstStep, 0f);
        var from = Time;
        Time += Passed(now, seconds);
        if (Leader.Root is { } root)
        {
            var (step, turn) = root.Between(from, Time);
            animator.CarryRoot(step, turn);
        }

        RaiseUpTo(Time + Clock.Tolerance);
    }

    /// <summary>Only raises what is still to come of a motion that the body does not show any more.</summary>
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

        Weigh(motion);
        for (var i = 0; i < motion.Clips.Length; i++)
        {
            if (_weights[i] > 0.01f)
            {
                var clip = motion.Clips[i];
                clip.AddTo(blend, TimeIn(clip), _weights[i]);
            }
        }
    }

    private void Weigh(Motion motion)
    {
        Span<float> weights = stackalloc float[motion.Clips.Length];
        motion.Weigh(animator, weights);
        _leader = 0;
        for (var i = 0; i < weights.Length; i++)
        {
            _leader = weights[i] > weights[_leader] ? i : _leader;
            if (!motion.IsGait && weights[i] - _weights[i] > Leap)
            {
                momentum.Change(SecondsAfterLeap);
            }
        }

        weights.CopyTo(_weights);
    }

    private float TimeIn(Clip clip)
    {
        if (clip.Travel != Vector3.Zero)
        {
            return _cycle * clip.Length;
        }

        return (float)(clip.Loops ? Time % clip.Length : Math.Min(Time, clip.Length));
    }

    /// <summary>How far one cycle of the mix carries this body.</summary>
    private float Stride(Motion motion)
    {
        var stride = 0f;
        for (var i = 0; i < motion.Clips.Length; i++)
        {
            stride += _weights[i] * motion.Clips[i].Travel.Length();
        }

        return stride * animator.Size;
    }

    /// <summary>In the first step the stride grows under the standing foot, so the whole way so far is measured against it.</summary>
    private float PartOfCycle(float stride)
    {
        _firstWay = _cycle < 0.5f ? _firstWay + animator.StepLength : null;
        return _firstWay is { } way ? MathF.Max(0f, FirstStep + way / stride - _cycle) : animator.StepLength / stride;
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

    private double Passed(double now, float seconds) => Math.Min(seconds, now - _startedAt) * _speed;

    private void RaiseUpTo(double time)
    {
        var clip = Leader;
        var start = clip.Loops && _raisedTo >= 0 ? Math.Floor(_raisedTo / clip.Length) * clip.Length : 0;
        var after = _raisedTo - start;
        // Noted first: a handler may start another motion here.
        _raisedTo = time;
        Raise(clip, after, time - start);
    }

    /// <summary>Raises all events after one moment and up to another, in order, through as many rounds as lie between.</summary>
    private void Raise(Clip clip, double after, double upTo)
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
