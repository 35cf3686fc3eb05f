using System.Numerics;

namespace Skyline.Engine.Animation;

/// <summary>A baked animation of the human bones, authored for the reference skeleton and shared by all characters.</summary>
public sealed class SkeletalClip
{
    /// <summary>Frames per second.</summary>
    public const float FrameRate = 60f;

    private const int Bones = Skeleton.HumanBoneCount;

    private readonly Quaternion[] _rotations;
    private readonly Vector3[] _hips;
    private readonly ClipEvent[] _events;
    private readonly int _last;

    /// <param name="name">Names the clip in messages.</param>
    /// <param name="length">Seconds from its first pose to its last.</param>
    /// <param name="rotations">Rotations of all human bones, frame by frame.</param>
    /// <param name="hips">Offset of the hips in each frame.</param>
    /// <param name="events">In any order.</param>
    internal SkeletalClip(string name, float length, Quaternion[] rotations, Vector3[] hips, IEnumerable<ClipEvent> events)
    {
        Name = name;
        Length = length;
        _rotations = rotations;
        _hips = hips;
        _last = hips.Length - 1;
        _events = [.. events.OrderBy(e => e.Time)];
        if (_events.FirstOrDefault(e => e.Time < 0f || e.Time > length) is { Name: not null } stray)
        {
            throw new ArgumentException($"The event '{stray.Name}' at {stray.Time} s lies outside the clip '{name}' of {length} s.");
        }
    }

    public string Name { get; }

    public float Length { get; }

    /// <summary>A clip that loops goes on until something else is played; its last pose is its first.</summary>
    public bool Loops { get; init; }

    /// <summary>A non-looping clip stays in its last pose instead of returning to the stance.</summary>
    public bool HoldsLastPose { get; init; }

    /// <summary>Ground distance covered by one gait cycle of the reference body.</summary>
    public Vector3 Travel { get; init; }

    /// <summary>Time from which movement input may interrupt the clip.</summary>
    public float InterruptibleFrom { get; init; } = float.PositiveInfinity;

    /// <summary>Null if the clip has no root motion.</summary>
    internal RootMotionTrack? Root { get; init; }

    public ReadOnlySpan<ClipEvent> Events => _events;

    /// <summary>The velocity at which the clip's feet stand still on the ground.</summary>
    public Vector3 Velocity => Travel / Length;

    /// <summary>Time of the first event with one of the names, or null.</summary>
    public float? FindEventTime(params ReadOnlySpan<string> names)
    {
        foreach (var e in _events)
        {
            if (names.Contains(e.Name))
            {
                return e.Time;
            }
        }

        return null;
    }

    /// <summary>Samples the clip into a pose, for previews and tools.</summary>
    public void Sample(Pose pose, float time)
    {
        var blend = new PoseBlend();
        AddTo(blend, time, 1f);
        var hips = Vector3.Zero;
        blend.Write(pose.Rotations, ref hips);
        pose.HipsOffset = hips * pose.Skeleton.Size;
        pose.Solve();
    }

    /// <summary>Adds the pose at a time to a blend.</summary>
    internal void AddTo(PoseBlend blend, float time, float weight)
    {
        var at = Math.Clamp(time / Length, 0f, 1f) * _last;
        var first = Math.Min((int)at, _last - 1);
        var part = at - first;
        blend.Add(
            _rotations.AsSpan(first * Bones, Bones),
            _rotations.AsSpan((first + 1) * Bones, Bones),
            part,
            weight,
            Vector3.Lerp(_hips[first], _hips[first + 1], part));
    }
}
