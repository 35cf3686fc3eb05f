using System.Numerics;

namespace Skyline.Engine.Animation.Authoring;

/// <summary>A clip authored as keyframes; <see cref="Bake"/> bakes it.</summary>
public sealed record KeyframeClip(string Name, float Length) : IClipSource
{
    /// <summary>Sorted by time. Controls that the first key leaves out start in the standing pose.</summary>
    public required IReadOnlyList<PoseKey> Keys { get; init; }

    public IReadOnlyList<ClipEvent> Events { get; init; } = [];

    public bool Loops { get; init; }

    public bool HoldsLastPose { get; init; }

    /// <summary>Time from which movement input may interrupt the clip.</summary>
    public float InterruptibleFrom { get; init; } = float.PositiveInfinity;

    /// <summary>Ground distance covered by one cycle of a looping gait.</summary>
    public Vector3 Ground { get; init; }

    /// <summary>Keeps the body out of the ground, for one that lies, rolls or crawls.</summary>
    public bool ClampsToGround { get; init; }

    /// <summary>Seconds by which each part follows the one that drives it: the hips lead, the back follows, then arms and head.</summary>
    public float Overlap { get; init; } = 0.025f;

    /// <summary>The same clip with left and right exchanged.</summary>
    public KeyframeClip Mirrored(string name) => this with { Name = name, Keys = [.. Keys.Select(static k => k.Mirrored())] };

    public SkeletalClip Bake()
    {
        var hips = Track(k => k.Hips, default);
        var tumble = Track(k => k.BodyRotation, default);
        var pelvis = Track(k => k.Pelvis, default);
        var waist = Track(k => k.Waist, default);
        var look = Track(k => k.Look, default);
        var leftArm = Track(k => k.LeftArm, RigControls.Standing.LeftArm);
        var rightArm = Track(k => k.RightArm, RigControls.Standing.RightArm);
        var leftLeg = Track(k => k.LeftLeg, RigControls.Standing.LeftLeg);
        var rightLeg = Track(k => k.RightLeg, RigControls.Standing.RightLeg);
        var travel = Track(k => k.Travel, default);
        var heading = Track(k => k.Heading, 0f);

        // Hit events match the hands, so they keep the authored time and the parts that drive them run ahead.
        return new ClipBaker(Name, Length)
        {
            Events = Events,
            Loops = Loops,
            HoldsLastPose = HoldsLastPose,
            InterruptibleFrom = InterruptibleFrom,
            Ground = Ground,
            ClampsToGround = ClampsToGround,
        }.Bake(time => new RigControls
        {
            Hips = hips.At(time),
            BodyRotation = tumble.At(time),
            Pelvis = pelvis.At(time + 2f * Overlap),
            Waist = waist.At(time + Overlap),
            Look = look.At(time),
            LeftArm = leftArm.At(time),
            RightArm = rightArm.At(time),
            LeftLeg = leftLeg.At(time),
            RightLeg = rightLeg.At(time),
            Travel = travel.At(time),
            Heading = heading.At(time),
        });
    }

    private ControlTrack<T> Track<T>(Func<PoseKey, T?> read, T standard) where T : unmanaged =>
        new(Keys, read, standard, Loops ? Length : null);
}
