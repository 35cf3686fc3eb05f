using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Animation;

/// <summary>
/// Inertialization: at a transition the displayed pose keeps its offset and velocity and decays into the new motion, so the old one needn't
/// keep playing.
/// </summary>
internal sealed class Inertializer
{
    private sealed class Shown
    {
        public readonly Quaternion[] Rotations = new Quaternion[Skeleton.HumanBoneCount];
        public Vector3 Hips;
        public Vector3 Position;
        public Quaternion Facing = Quaternion.Identity;
        public double Time = double.NegativeInfinity;

        public void TurnBy(Quaternion rotation, Quaternion facing)
        {
            Rotations[(int)HumanBone.Hips] = rotation * Rotations[(int)HumanBone.Hips];
            Hips = Vector3.Transform(Stand + Hips, rotation) - Stand;
            Facing = facing;
        }
    }

    /// <summary>A pose older than this is not blended from.</summary>
    private const double MaxGap = 0.25;
    private const float MaxAngularSpeed = 10f;

    /// <summary>In m/s; a transition that moves them farther takes longer.</summary>
    private const float MaxHipsSpeed = 3f;

    /// <summary>Degrees and degrees per second; a facing change above both counts as a snap and is smoothed.</summary>
    private const float MinSnapAngle = 15f;
    private const float MinSnapSpeed = 1000f;
    private const float SecondsToFace = 0.16f;

    /// <summary>Where the hips rest: a snap turns the body about its feet, and the hips are stored from here.</summary>
    private static readonly Vector3 Stand = new(0f, ReferenceSkeleton.HipsHeight, 0f);

    private readonly Vector3[] _offsets = new Vector3[Skeleton.HumanBoneCount];
    private readonly Vector3[] _speeds = new Vector3[Skeleton.HumanBoneCount];
    private Shown _now = new();
    private Shown _last = new();
    private Shown _before = new();
    private Vector3 _hipsOffset;
    private Vector3 _hipsSpeed;
    private double _changedAt;
    private float _stiffness;
    private float _hipsStiffness;
    private float? _fade;

    /// <summary>Starts a transition of the given duration at the next pose.</summary>
    public void BeginTransition(float fade) => _fade = MathF.Max(fade, _fade ?? 0f);

    /// <summary>The next pose doesn't blend from the last one, as for a body that appears.</summary>
    public void Reset()
    {
        _now.Time = double.NegativeInfinity;
        BeginTransition(0f);
    }

    /// <summary>Adds the decaying offset to a pose; idempotent for the same time.</summary>
    /// <param name="rotations">The human bones' rotations.</param>
    /// <param name="hips">The hips' offset from where they rest.</param>
    /// <param name="body">The model.</param>
    /// <param name="time">The animator's time.</param>
    public void Apply(Span<Quaternion> rotations, ref Vector3 hips, SceneObject body, double time)
    {
        if (time > _now.Time)
        {
            (_now, _last, _before) = (_before, _now, _last);
            _now.Time = time;
        }

        Face(body);
        if (_fade is { } fade)
        {
            _fade = null;
            Begin(rotations, hips, fade);
        }

        if (_stiffness > 0f)
        {
            ApplyOffsets(rotations, ref hips, (float)(time - _changedAt));
        }

        rotations[.._now.Rotations.Length].CopyTo(_now.Rotations);
        _now.Hips = hips;
    }

    /// <summary>Keeps the displayed pose in place in world space when the game snaps the facing; a body put elsewhere begins anew.</summary>
    private void Face(SceneObject body)
    {
        var facing = body.Rotation;
        _now.Facing = facing;
        _now.Position = body.Position;
        var seconds = _now.Time - _last.Time;
        if (Vector3.Distance(_last.Position, _now.Position) > MovementTracker.TeleportSpeed * seconds)
        {
            _last.Time = double.NegativeInfinity;
            BeginTransition(0f);
            return;
        }

        if (seconds > MaxGap || Maths.Angle(_last.Facing, facing) <= Math.Max(MinSnapAngle, MinSnapSpeed * seconds))
        {
            return;
        }

        var back = Quaternion.Conjugate(facing) * _last.Facing;
        _last.TurnBy(back, facing);
        _before.TurnBy(back, facing);
        BeginTransition(SecondsToFace);
    }

    private void Begin(ReadOnlySpan<Quaternion> rotations, Vector3 hips, float fade)
    {
        _stiffness = 0f;
        if (fade <= 0f || _now.Time - _last.Time > MaxGap)
        {
            return;
        }

        _stiffness = 5f / fade;
        _changedAt = _last.Time;
        var step = (float)(_last.Time - _before.Time);
        var rate = step < MaxGap ? 1f / step : 0f;
        for (var i = 0; i < _offsets.Length; i++)
        {
            _offsets[i] = QuaternionMath.ToVector(_last.Rotations[i] * Quaternion.Conjugate(rotations[i]));
            _speeds[i] = rate == 0f
                ? default
                : Limit(QuaternionMath.ToVector(_last.Rotations[i] * Quaternion.Conjugate(_before.Rotations[i])) * rate, MaxAngularSpeed);
        }

        _hipsOffset = _last.Hips - hips;
        _hipsStiffness = 5f / MathF.Max(fade, _hipsOffset.Length() / MaxHipsSpeed);
        _hipsSpeed = rate == 0f ? default : Limit((_last.Hips - _before.Hips) * rate, MaxHipsSpeed);
    }

    private void ApplyOffsets(Span<Quaternion> rotations, ref Vector3 hips, float time)
    {
        var rest = MathF.Exp(-_stiffness * time);
        var hipsRest = MathF.Exp(-_hipsStiffness * time);
        if (hipsRest < 0.002f)
        {
            _stiffness = 0f;
            return;
        }

        for (var i = 0; i < _offsets.Length; i++)
        {
            rotations[i] = QuaternionMath.FromVector((_offsets[i] + (_speeds[i] + _offsets[i] * _stiffness) * time) * rest) * rotations[i];
        }

        hips += (_hipsOffset + (_hipsSpeed + _hipsOffset * _hipsStiffness) * time) * hipsRest;
    }

    private static Vector3 Limit(Vector3 vector, float most)
    {
        var length = vector.Length();
        return length > most ? vector * (most / length) : vector;
    }
}
