using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Animation.Authoring;

/// <summary>
/// A procedural walk or run cycle in one direction. The left foot lands at the start and the right one halfway, so that all gaits blend.
/// </summary>
public sealed record GaitClip(string Name, float Length) : IClipSource
{
    /// <summary>Metres a second to the right, up and ahead.</summary>
    public required Vector3 Velocity { get; init; }

    /// <summary>The part of the cycle in which a foot is on the ground; below a half there is flight between the steps.</summary>
    public float Contact { get; init; } = 0.62f;

    /// <summary>How far the middle of the steps lies before the hips.</summary>
    public float Ahead { get; init; }

    /// <summary>How high the foot is carried forward.</summary>
    public float Lift { get; init; } = 0.1f;

    /// <summary>Above 1 the foot peels off the ground and glides in; below 1 it is snatched up and stamped down.</summary>
    public float Peel { get; init; } = 1.2f;

    /// <summary>The heel's angle when the foot comes down, when it leaves, and at the height of its way.</summary>
    public float Strike { get; init; } = -18f;

    public float PushOff { get; init; } = 42f;

    public float Fold { get; init; } = 35f;

    /// <summary>How far the feet are set out from their resting places; below 0 they come together.</summary>
    public float Width { get; init; } = -0.04f;

    /// <summary>How much lower than standing the hips are carried.</summary>
    public float Sink { get; init; } = 0.03f;

    public float Bob { get; init; } = 0.02f;

    public float Sway { get; init; } = 0.025f;

    /// <summary>Degrees by which the pelvis turns with the legs; the chest turns against it.</summary>
    public float Twist { get; init; } = 7f;

    public float HipDrop { get; init; } = 4f;

    public float Lean { get; init; } = 3f;

    /// <summary>How the trunk is turned throughout, for going sideways.</summary>
    public float Facing { get; init; }

    public required Arm ArmAhead { get; init; }

    public required Arm ArmBack { get; init; }

    /// <summary>Rotates the ground plane, in degrees, for wall runs.</summary>
    public Vector3 Tilt { get; init; }

    /// <summary>Origin of the tilted ground plane.</summary>
    public Vector3 Foothold { get; init; }

    public IReadOnlyList<ClipEvent> Events { get; init; } = [];

    private Vector3 Ground => Velocity * Length;

    public SkeletalClip Bake()
    {
        var keys = new PoseKey[]
        {
            new(0f) { LeftArm = ArmBack, RightArm = ArmAhead },
            new(Length * 0.5f) { LeftArm = ArmAhead, RightArm = ArmBack },
        };
        var leftArm = new ControlTrack<Arm>(keys, k => k.LeftArm, default, Length);
        var rightArm = new ControlTrack<Arm>(keys, k => k.RightArm, default, Length);
        return new ClipBaker(Name, Length)
        {
            Events = Events,
            Loops = true,
            Ground = Ground,
            Tilt = Maths.Euler(Tilt),
            Foothold = Foothold,
        }.Bake(time =>
        {
            var phase = time / Length;
            var moment = Trunk(phase);
            // The arms hang a little behind the chest that swings them.
            moment.LeftArm = leftArm.At(time - 0.04f * Length);
            moment.RightArm = rightArm.At(time - 0.04f * Length);
            moment.LeftLeg = Step(phase, -1f);
            moment.RightLeg = Step(phase + 0.5f, 1f);
            return moment;
        });
    }

    private static float Wave(float phase) => MathF.Cos(phase * MathF.Tau);

    private RigControls Trunk(float phase)
    {
        // A walker is highest over the standing foot, a runner lowest.
        var lowest = Contact > 0.5f ? 0f : Contact * 0.5f;
        var overLeft = Wave(phase - Contact * 0.5f);
        var twist = Twist * Wave(phase);
        return new RigControls
        {
            Hips = new Vector3(-Sway * overLeft, -Sink - Bob * Wave((phase - lowest) * 2f), 0f),
            Pelvis = new Vector3(Lean * 0.5f, twist + Facing, -HipDrop * overLeft),
            Waist = new Vector3(
                Lean * 0.8f + 1.5f * Wave((phase - lowest - 0.08f) * 2f),
                -2.1f * Twist * Wave(phase - 0.03f) - Facing * 0.5f,
                HipDrop * 1.2f * overLeft),
            Look = new Vector3(Lean * 0.25f, -0.15f * twist, 0f),
        };
    }

    private Leg Step(float phase, float side)
    {
        phase -= MathF.Floor(phase);
        var half = Ground * (Contact * 0.5f);
        var isDown = phase < Contact;
        var part = isDown ? phase / Contact : (phase - Contact) / (1f - Contact);
        var along = isDown ? half * (1f - 2f * part) : Swing(half, part);
        var heel = isDown ? HeelDown(part) : HeelUp(part);
        var lift = isDown ? 0f : Lift * MathF.Pow(MathF.Max(0f, MathF.Sin(MathF.PI * MathF.Pow(part, 0.8f))), Peel);
        return Leg.Planted(Width + along.X * side, along.Z + Ahead, lift) with { Heel = heel };
    }

    /// <summary>Leaves the ground and meets it again at the ground's own speed, as far as the legs are long.</summary>
    private Vector3 Swing(Vector3 half, float t)
    {
        var speed = -Ground * MathF.Min(1f - Contact, Contact * 1.8f);
        float t2 = t * t, t3 = t2 * t;
        return half * (2f * (3f * t2 - 2f * t3) - 1f) + speed * (t3 - 2f * t2 + t + t3 - t2);
    }

    private float HeelDown(float part) => part < 0.2f
        ? Maths.SmoothStep(Strike, 0f, part / 0.2f)
        : Maths.SmoothStep(0f, PushOff, (part - 0.5f) / 0.5f);

    private float HeelUp(float part) => part < 0.35f
        ? Maths.SmoothStep(PushOff, Fold, part / 0.35f)
        : Maths.SmoothStep(Fold, Strike, (part - 0.35f) / 0.6f);
}
