/*
 * Builds the clips for strands, zips, perches, wall runs and dodges as lists of timed poses, with
 * events at set seconds. They are computed on each read rather than stored, so a caller that wants
 * one instance must keep the one it got. Perched supplies the pose that Perch, PerchLand and both
 * turns share. ShootLeft and EvadeLeft are mirrored from their right-hand clips, while WallRun and
 * EvadeForward copy a clip of another class and replace some values. Events carry their own times,
 * so a key and the event that belongs to it must be moved together.
 */
using Skyline.Content.Audio;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Characters.Clips;

/// <summary>Throwing strands, zipping, perching, wall running and dodging.</summary>
public static class TraversalClips
{
    /// <summary>Metres from the middle of a body to the wall that it runs on.</summary>
    private const float WallDistance = 0.55f;

    /// <summary>
    /// Shared by ShootRight, for the arm that doesn't throw, and by WallHold, for the hand that is
    /// off the wall, so a change here moves both clips.
    /// </summary>
    private static readonly Arm Trailing = new(0.55f, -0.55f, -0.35f) { Grip = 0.15f };
    /// <summary>
    /// WallRun uses this arm and PushingOff only while the run gains height. At 90 degrees to
    /// either side it keeps the arms of the sprint instead.
    /// </summary>
    private static readonly Arm ReachingUp = new(0.14f, -0.26f, 0.74f) { Elbow = new(1f, 0.1f, -0.4f), Grip = 0.15f, Roll = 50f };
    private static readonly Arm PushingOff = new(0.30f, -0.26f, -0.42f) { Elbow = new(0.8f, 0.8f, -0.3f), Grip = 0.8f };

    /// <summary>One arm flings a strand ahead and up.</summary>
    public static KeyframeClip ShootRight => new("ShootRight", 0.32f)
    {
        Events = [new(0.12f, "spawnWeb"), Sounds.StrandHold.At(0.16f)],
        Keys =
        [
            new(0f)
            {
                // The waist winds up to 14 degrees here and snaps to -24 at the sharp key, a swing
                // of 38 degrees in 0.12 s. That key shares its time with the "spawnWeb" event, so
                // the strand appears when the arm is flung out. The last key takes its arm from
                // SwingClips.Strand, which keeps the end of the throw in step with the arm poses
                // built there.
                RightArm = new(0.25f, -0.10f, 0.30f) { Grip = 0.9f }, LeftArm = Trailing, Waist = new(0f, 14f, 0f),
                Look = new(-14f, 0f, 0f),
            },
            new(0.12f)
            {
                IsSharp = true, RightArm = new(-0.02f, 0.66f, 0.74f) { Grip = 0.1f, Roll = 60f, Wrist = -35f }, Waist = new(-8f, -24f, 0f),
                LeftArm = new(0.40f, -0.80f, -0.35f),
            },
            new(0.32f) { RightArm = SwingClips.Strand(0.90f, 0.36f), Waist = new(-4f, -10f, 0f) },
        ],
    };

    /// <summary>
    /// Derived from the right-hand clip, so poses are edited in ShootRight alone and this side
    /// follows.
    /// </summary>
    public static KeyframeClip ShootLeft => ShootRight.Mirrored("ShootLeft");

    /// <summary>Both arms throw strands ahead and pull.</summary>
    public static KeyframeClip ZipShoot => new("ZipShoot", 0.3f)
    {
        Events = [new(0.12f, "spawnWeb"), Sounds.StrandHold.At(0.16f), Sounds.Whoosh.At(0.24f)],
        Keys =
        [
            new(0f)
            {
                // The hips sink through the whole clip, from -0.12 to -0.16 to -0.22, while the
                // arms go from 0.25 out to 0.94 and back to 0.42: the throw, then the pull. The
                // sharp key at 0.12 is also the time of "spawnWeb", and the whoosh at 0.24 falls
                // within the pull.
                Hips = new(0f, -0.12f, -0.04f), Pelvis = new(6f, 0f, 0f), Waist = new(4f, 0f, 0f), Look = new(-8f, 0f, 0f),
                Arms = new(0.25f, -0.15f, 0.25f) { Grip = 0.9f }, LeftLeg = Leg.Planted(0.04f, 0.14f),
                RightLeg = Leg.Planted(0.05f, -0.16f) with { Heel = 20f },
            },
            new(0.12f)
            {
                IsSharp = true, Hips = new(0f, -0.16f, 0.08f), Waist = new(14f, 0f, 0f),
                Arms = new(-0.04f, 0.30f, 0.94f) { Grip = 0.1f, Roll = 70f, Wrist = -35f },
            },
            new(0.3f)
            {
                Hips = new(0f, -0.22f, -0.06f), Waist = new(2f, 0f, 0f), Arms = new(0.10f, -0.10f, 0.42f) { Grip = 1f, Roll = 40f },
                RightLeg = Leg.Planted(0.05f, -0.22f) with { Heel = 40f },
            },
        ],
    };

    /// <summary>Drawn through the air toward a hold, arms ahead.</summary>
    public static KeyframeClip ZipFly => new("ZipFly", 0.8f)
    {
        Loops = true,
        Overlap = 0.03f,
        Keys =
        [
            new(0f)
            {
                // The body is pitched 72 degrees forward, and waist and look bend back by 14 and
                // 44 so that the face isn't left pointing at the ground. The second key stands at
                // half of the 0.8 s loop and turns the roll from 4 to -4, so the sway takes as
                // long out as back. The arms differ in height, 0.90 against 0.70, to keep the pose
                // from looking symmetrical.
                BodyRotation = new(72f, 0f, 4f), Waist = new(-14f, 0f, 0f), Look = new(-44f, 0f, 0f),
                LeftArm = new(0.02f, 0.90f, 0.36f) { Grip = 1f }, RightArm = new(0.02f, 0.70f, 0.40f) { Grip = 1f },
                LeftLeg = Leg.Free(0.06f, -0.96f, -0.14f) with { Heel = 60f },
                RightLeg = Leg.Free(0.06f, -0.78f, 0.10f) with { Heel = 55f },
            },
            new(0.4f)
            {
                BodyRotation = new(74f, 0f, -4f), LeftLeg = Leg.Free(0.06f, -0.93f, -0.22f) with { Heel = 60f },
                RightLeg = Leg.Free(0.06f, -0.74f, 0.16f) with { Heel = 55f },
            },
        ],
    };

    /// <summary>At the end of the pull the feet come ahead to meet the hold.</summary>
    public static KeyframeClip ZipArrive => new("ZipArrive", 0.8f)
    {
        Loops = true,
        Keys =
        [
            new(0f)
            {
                // A loop with a single key has nothing to move toward, so this is a still pose
                // that can be held however long the arrival takes. The arms are JumpClips.Ready
                // with two values replaced, and the rest of them follows any change made there.
                Hips = new(0f, -0.22f, -0.1f), BodyRotation = new(4f, 0f, 0f), Waist = new(22f, 0f, 0f), Look = new(8f, 0f, 0f),
                Arms = JumpClips.Ready with { Out = 0.5f, Up = 0.2f }, Legs = Leg.Free(0.08f, -0.62f, 0.22f) with { Knee = 0.4f },
            },
        ],
    };

    /// <summary>Crouched on a ledge or a lamp post, fingers on the edge, eyes on the street.</summary>
    public static KeyframeClip Perch => new("Perch", 5f)
    {
        Loops = true,
        Overlap = 0.1f,
        Keys =
        [
            Perched(0f),
            new(1.25f) { Hips = new(0f, -0.575f, -0.10f), Waist = new(24f, 2f, 0f) },
            new(2.5f)
            {
                Hips = new(0.02f, -0.59f, -0.10f), Waist = new(27f, 8f, -2f), Look = new(14f, 34f, -4f),
            },
            new(3.75f) { Hips = new(0.01f, -0.575f, -0.10f), Waist = new(24f, -2f, 0f), Look = new(20f, -24f, 3f) },
        ],
    };

    /// <summary>
    /// Ends on Perched, which is also the first key of Perch, so the idle loop can take over
    /// without a jump in the pose.
    /// </summary>
    public static KeyframeClip PerchLand => new("PerchLand", 0.4f)
    {
        Events = [Sounds.Land.At(0f)],
        Keys =
        [
            new(0f)
            {
                // The hips drop from -0.30 to -0.66 at 0.13 s and then rise to the -0.59 of
                // Perched, so the landing gives by 0.07 more than the resting crouch. The body
                // starts tipped back by 14 degrees. Perched sets no BodyRotation, which is why the
                // middle key has to write the return to zero itself.
                Hips = new(0f, -0.30f, -0.10f), BodyRotation = new(-14f, 0f, 0f), Waist = new(20f, 0f, 0f), Look = new(20f, 0f, 0f),
                Arms = new(0.60f, -0.10f, 0.40f), Legs = Leg.Planted(0.03f, 0.02f) with { Heel = 24f },
            },
            new(0.13f) { Hips = new(0f, -0.66f, -0.08f), BodyRotation = new(0f, 0f, 0f), Waist = new(40f, 0f, 0f),
                Look = new(26f, 0f, 0f) },
            Perched(0.4f),
        ],
    };

    /// <summary>The feet touch the hold only to push off again.</summary>
    public static KeyframeClip ZipJump => new("ZipJump", 0.18f)
    {
        Events = [new(0.08f, "startJump"), Sounds.Jump.At(0.08f)],
        Keys =
        [
            new(0f)
            {
                // The crouch is deepest at 0.08 s, with the hips at -0.55, and "startJump" and its
                // sound fire at that same moment. If the key moves and the events don't, the body
                // leaves before or after the legs push. The last key writes the pelvis back to
                // zero because the first one pitched it by 20.
                Hips = new(0f, -0.45f, -0.05f), Pelvis = new(20f, 0f, 0f), Waist = new(26f, 0f, 0f), Look = new(-10f, 0f, 0f),
                Arms = new(0.25f, -0.60f, -0.40f) { Grip = 0.4f }, Legs = Leg.Planted(0.03f, 0.03f) with { Heel = 26f },
            },
            new(0.08f) { Hips = new(0f, -0.55f, 0f), Arms = new(0.20f, -0.50f, -0.55f) { Grip = 0.4f } },
            new(0.18f)
            {
                Hips = new(0f, 0.04f, 0.05f), Pelvis = new(0f, 0f, 0f), Waist = new(-16f, 0f, 0f), Look = new(-20f, 0f, 0f),
                Arms = new(0.30f, 0.45f, 0.60f) { Grip = 0.2f }, Legs = Leg.Free(0.05f, -0.96f, -0.15f) with { Heel = 55f },
            },
        ],
    };

    /// <summary>
    /// Feet on the wall, so many degrees to the right of straight up. Steep runs lie close to the wall and reach for it;
    /// level ones lean out over the street.
    /// </summary>
    public static GaitClip WallRun(float degrees)
    {
        // The sign picks the side and the size gives the climb: 30 degrees yields side 1 and rise
        // 60, and -90 yields side -1 and rise 0. CopySign gives 1 for a plain zero, so straight up
        // counts as a run to the right and side is never 0.
        var (side, rise) = (MathF.CopySign(1f, degrees), 90f - MathF.Abs(degrees));
        // The blend weight for the values below: 1 is straight up and 0 is level. Input is
        // expected from -90 to 90. Past that the weight turns negative, and since float.Lerp
        // doesn't clamp, the blends run beyond their level ends.
        var steep = rise / 90f;
        // Read once into a local because the blends below need its Lean, Ahead and arms as well as
        // the copy.
        var sprint = LocomotionClips.Sprint;
        // Whatever isn't replaced here comes from the sprint, so edits to that gait reach the wall
        // runs too. At 45 degrees steep is 0.5, which gives a tilt of (-45, 90, -69), a foothold
        // height of 0.625, a sink of 0.215 and a lift of 0.35. The arms don't blend but switch as
        // soon as steep is above 0. The second step sounds at 0.22, half of the 0.44 s cycle, so
        // the two must change together. The invariant format keeps names the same under every
        // culture, as in "WallRun22.5".
        return sprint with
        {
            Name = FormattableString.Invariant($"WallRun{degrees}"),
            Length = 0.44f,
            Contact = 0.16f,
            Tilt = new(-rise, 90f * side, -side * float.Lerp(48f, 90f, steep)),
            Foothold = new(0f, float.Lerp(0.3f, 0.95f, steep), WallDistance),
            Lean = float.Lerp(sprint.Lean, 56f, steep),
            Sink = float.Lerp(0.13f, 0.30f, steep),
            Ahead = float.Lerp(sprint.Ahead, -0.30f, steep),
            Lift = float.Lerp(0.45f, 0.25f, steep),
            Peel = 0.55f,
            Width = float.Lerp(-0.10f, 0.02f, steep),
            ArmAhead = steep > 0f ? ReachingUp : sprint.ArmAhead,
            ArmBack = steep > 0f ? PushingOff : sprint.ArmBack,
            Events = [Sounds.Step.At(0f), Sounds.Step.At(0.22f)],
        };
    }

    /// <summary>At rest on a wall: soles and one hand against it, looking out over the shoulder.</summary>
    public static KeyframeClip WallHold => new("WallHold", 3f)
    {
        Loops = true,
        Overlap = 0.08f,
        Keys =
        [
            new(0f)
            {
                // The legs are bent unevenly, at -0.66 and -0.26, and the left hand is held
                // against the wall. The second key, at half of the 3 s loop, sets only hips, waist
                // and look, so the breathing and the glance from 50 to 20 degrees give no new
                // targets to the hand or the soles.
                Hips = new(0f, 0f, 0.02f), BodyRotation = new(4f, 0f, 0f), Waist = new(4f, 24f, 0f), Look = new(-16f, 50f, 0f),
                LeftArm = new(0.10f, 0.66f, 0.70f) { Elbow = new(1f, -0.3f, 0f), Grip = 0.1f, Roll = 50f, Wrist = -40f },
                RightArm = Trailing, LeftLeg = Leg.Free(0.10f, -0.66f, 0.42f) with { Heel = -20f, Knee = 0.5f },
                RightLeg = Leg.Free(0.14f, -0.26f, 0.44f) with { Heel = -20f, Knee = 0.7f },
            },
            new(1.5f) { Hips = new(0f, -0.02f, 0.02f), Waist = new(7f, 20f, 0f), Look = new(-30f, 20f, 0f) },
        ],
    };

    /// <summary>Out of the run the feet brake and the weight comes up behind them.</summary>
    public static KeyframeClip RunStop => new("RunStop", 0.5f)
    {
        InterruptibleFrom = 0.15f,
        Overlap = -0.02f,
        Keys =
        [
            new(0f)
            {
                // The hips start 0.12 behind the middle and come to 0.03 ahead of it, while the
                // left foot braces in front at 0.36. The hardest part of the brake is the key at
                // 0.14, with the hips at -0.22, and the clip may be interrupted only from 0.15,
                // just after it.
                Hips = new(0f, -0.14f, -0.12f), Pelvis = new(-8f, 12f, 0f), Waist = new(-4f, -4f, 0f), Look = new(2f, 0f, 0f),
                LeftArm = new(0.30f, -0.70f, 0.35f), RightArm = new(0.35f, -0.60f, -0.25f),
                LeftLeg = Leg.Planted(0.03f, 0.36f) with { Heel = -18f },
                RightLeg = Leg.Planted(0.04f, -0.14f) with { Heel = 24f, Turn = 25f },
            },
            new(0.14f)
            {
                Hips = new(0f, -0.22f, 0f), Pelvis = new(6f, 10f, 0f), Waist = new(16f, -4f, 0f),
                LeftArm = new(0.34f, -0.62f, 0.50f), RightArm = new(0.40f, -0.66f, 0.20f), LeftLeg = Leg.Planted(0.03f, 0.32f),
            },
            new(0.5f)
            {
                Hips = new(0f, -0.02f, 0.03f), Pelvis = new(2f, 2f, 0f), Waist = new(0f, 0f, 0f), Arms = new(0.17f, -0.93f, 0.04f),
                LeftLeg = Leg.Planted(0.03f, 0.10f), RightLeg = Leg.Planted(0.02f, -0.04f) with { Turn = 12f },
            },
        ],
    };

    /// <summary>A turn on a perch without getting up: the head first, then a small hop.</summary>
    public static KeyframeClip TurnRight => Turn("TurnRight", 1f);

    /// <summary>
    /// Passes -1, which negates only the yaw of Heading and Look. The head goes to -50 while the
    /// body still faces 0, then the body passes -50 in the hop and ends at -90. Arms and legs stay
    /// those of Perched on their own sides.
    /// </summary>
    public static KeyframeClip TurnLeft => Turn("TurnLeft", -1f);

    /// <summary>A low sidestep.</summary>
    public static KeyframeClip EvadeRight => new("EvadeRight", 0.58f)
    {
        Events =
        [
            new(0f, "startMove"), new(0.02f, "addEvasion"), new(0.31f, "stopMove"), new(0.44f, "removeEvasion"),
            Sounds.Whoosh.At(0.04f),
        ],
        InterruptibleFrom = 0.4f,
        ClampsToGround = true,
        Overlap = 0f,
        Keys =
        [
            new(0f)
            {
                // Both feet are planted here, free at 0.12 and planted again at 0.32, where the
                // hips are lowest at -0.42. "stopMove" at 0.31 ends the travel just before that
                // landing, so planted feet don't slide. Start and stop events come in pairs, and
                // retiming one of a pair changes how long the movement or the evasion lasts.
                Hips = new(-0.06f, -0.20f, 0f), Pelvis = new(8f, 0f, 6f), Waist = new(12f, 0f, 6f), Look = new(2f, 0f, 0f),
                Arms = new(0.20f, -0.55f, 0.40f), LeftLeg = Leg.Planted(0.10f, 0f) with { Heel = 12f }, RightLeg = Leg.Planted(0.04f, 0f),
            },
            new(0.12f)
            {
                Hips = new(0.05f, -0.16f, 0f), Pelvis = new(6f, 14f, -26f), Waist = new(10f, 6f, -14f), Look = new(0f, -14f, -8f),
                LeftArm = new(0.75f, -0.20f, 0.30f), RightArm = new(0.35f, -0.55f, 0.35f),
                LeftLeg = Leg.Free(0.45f, -0.80f, -0.10f), RightLeg = Leg.Free(0.30f, -0.60f, 0.10f) with { Heel = 10f },
            },
            new(0.32f)
            {
                Hips = new(0.04f, -0.42f, 0f), Pelvis = new(16f, -8f, 4f), Waist = new(24f, -4f, 8f), Look = new(-2f, -6f, 0f),
                LeftArm = new(0.30f, -0.70f, 0.40f), RightArm = new(0.55f, -0.72f, 0.05f) { Grip = 0f },
                LeftLeg = Leg.Planted(0.30f, 0.02f) with { Heel = 14f, Turn = 15f },
                RightLeg = Leg.Planted(0.22f, 0.05f) with { Turn = 30f },
            },
            new(0.58f)
            {
                Hips = new(0f, -0.08f, 0f), Pelvis = new(4f, 10f, 0f), Waist = new(8f, -4f, 0f), Look = new(2f, 0f, 0f),
                Arms = new(0.14f, -0.60f, 0.40f) { Grip = 0.8f }, LeftLeg = Leg.Planted(0.05f, 0.14f),
                RightLeg = Leg.Planted(0.07f, -0.18f) with { Turn = 30f },
            },
        ],
    };

    /// <summary>
    /// Mirroring also turns the lean of the hop around, so this side needs no keys of its own.
    /// </summary>
    public static KeyframeClip EvadeLeft => EvadeRight.Mirrored("EvadeLeft");

    /// <summary>A shoulder roll under the attack.</summary>
    public static KeyframeClip EvadeForward => JumpClips.LandRoll with
    {
        Name = "EvadeForward",
        Events =
        [
            new(0f, "startMove"), new(0.02f, "addEvasion"), new(0.35f, "stopMove"), new(0.52f, "removeEvasion"),
            Sounds.Whoosh.At(0.04f),
        ],
    };

    /// <summary>
    /// Has its own keys because the hop goes backward with both legs thrown forward. Its last key
    /// equals that of EvadeRight, so both dodges leave the character in the same stance; change the
    /// two together.
    /// </summary>
    public static KeyframeClip EvadeBack => new("EvadeBack", 0.6f)
    {
        ClampsToGround = true,
        Events =
        [
            new(0f, "startMove"), new(0.02f, "addEvasion"), new(0.33f, "stopMove"), new(0.45f, "removeEvasion"),
            Sounds.Whoosh.At(0.04f),
        ],
        InterruptibleFrom = 0.42f,
        Overlap = 0f,
        Keys =
        [
            new(0f)
            {
                // From this crouch the body tips back by 26 degrees at 0.14 s, and the waist bends
                // forward by 34 to keep the chest over the legs. The landing key at 0.34 resets
                // BodyRotation to zero, which the last key doesn't mention, and follows "stopMove"
                // by 0.01 s.
                Hips = new(0f, -0.22f, 0.02f), Pelvis = new(10f, 0f, 0f), Waist = new(14f, 0f, 0f), Look = new(4f, 0f, 0f),
                Arms = new(0.20f, -0.55f, 0.45f), Legs = Leg.Planted(0.05f, 0.02f) with { Heel = 10f },
            },
            new(0.14f)
            {
                Hips = new(0f, 0.06f, 0f), BodyRotation = new(-26f, 0f, 0f), Waist = new(34f, 0f, 0f), Look = new(16f, 0f, 0f),
                Arms = new(0.45f, -0.05f, 0.75f) { Grip = 0.2f }, LeftLeg = Leg.Free(0.08f, -0.62f, 0.44f),
                RightLeg = Leg.Free(0.08f, -0.74f, 0.20f),
            },
            new(0.34f)
            {
                Hips = new(0f, -0.34f, -0.04f), BodyRotation = new(0f, 0f, 0f), Pelvis = new(18f, 10f, 0f), Waist = new(30f, 0f, 0f),
                Look = new(-4f, 0f, 0f),
                LeftArm = new(0.25f, -0.72f, 0.48f) { Grip = 0f }, RightArm = new(0.60f, -0.40f, -0.35f),
                LeftLeg = Leg.Planted(0.10f, 0.22f), RightLeg = Leg.Planted(0.12f, -0.34f) with { Heel = 30f, Turn = 35f },
            },
            new(0.6f)
            {
                Hips = new(0f, -0.08f, 0f), Pelvis = new(4f, 10f, 0f), Waist = new(8f, -4f, 0f), Look = new(2f, 0f, 0f),
                Arms = new(0.14f, -0.60f, 0.40f) { Grip = 0.8f }, LeftLeg = Leg.Planted(0.05f, 0.14f),
                RightLeg = Leg.Planted(0.07f, -0.18f) with { Turn = 30f },
            },
        ],
    };

    /// <summary>The perch is lopsided, so a turn to the left is no mirror of one to the right.</summary>
    private static KeyframeClip Turn(string name, float side) => new(name, 0.5f)
    {
        Overlap = 0.04f,
        Events = [Sounds.Step.At(0.36f)],
        Keys =
        [
            Perched(0f) with { Heading = 0f },
            Perched(0.12f) with { Heading = 0f, Hips = new(0f, -0.62f, -0.10f), Look = new(10f, 50f * side, 0f) },
            Perched(0.25f) with
            {
                Heading = 50f * side, Hips = new(0f, -0.42f, -0.08f), Look = new(10f, 25f * side, 0f),
                LeftLeg = Leg.Planted(0.03f, 0.03f, 0.1f) with { Turn = 34f, Heel = 34f, Knee = 0.6f },
                RightLeg = Leg.Planted(0.05f, 0.03f, 0.1f) with { Turn = 30f, Heel = 30f, Knee = 0.45f },
            },
            Perched(0.38f) with { Heading = 90f * side, Hips = new(0f, -0.62f, -0.10f) },
            Perched(0.5f) with { Heading = 90f * side },
        ],
    };

    /// <summary>
    /// The full resting crouch at a given time. Callers replace single parts using "with", so a
    /// change here reaches the idle, the landing and both turns at once. The left arm hangs to
    /// -0.92 while the right rests at -0.44, which is the lopsidedness that rules out mirroring.
    /// </summary>
    private static PoseKey Perched(float time) => new(time)
    {
        Hips = new(0f, -0.59f, -0.10f),
        Pelvis = new(26f, 8f, 0f),
        Waist = new(24f, 4f, 0f),
        Look = new(14f, 0f, 0f),
        LeftArm = new(-0.10f, -0.92f, 0.26f) { Grip = 0.3f, Roll = 70f },
        RightArm = new(0.26f, -0.44f, 0.44f) { Elbow = new(1f, 0f, -0.3f), Grip = 0.8f, Roll = 60f },
        LeftLeg = Leg.Planted(0.03f, 0.03f) with { Turn = 34f, Heel = 34f, Knee = 0.6f },
        RightLeg = Leg.Planted(0.05f, 0.03f) with { Turn = 30f, Heel = 16f, Knee = 0.45f },
    };
}
