using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Heroes.Tolvark.Clips;

/// <summary>Tolvark fires torpedoes and the beam from his gauntlets.</summary>
internal static class TolvarkShootClips
{
    public const string Right = "launchRight";
    public const string Left = "launchLeft";
    public const string Both = "launchBoth";
    public const string BeamOn = "beamOn";
    public const string BeamOff = "beamOff";

    private const float SalvoBeat = 0.16f;

    private static readonly Arm Aimed = new(0.16f, 0.06f, 0.98f) { Grip = 1f, Roll = 85f };
    private static readonly Arm Recoiled = new(0.34f, 0.5f, 0.5f) { Elbow = new(1f, -0.6f, 0f), Grip = 1f };

    public static KeyframeClip LaunchRight => Launch("LaunchRight", Right);

    public static KeyframeClip LaunchLeft => Launch("LaunchRight", Left).Mirrored("LaunchLeft");

    public static KeyframeClip LaunchBoth => new("LaunchBoth", 0.56f)
    {
        Events = Fire(0.16f, Both),
        Keys = [Level(0f), Level(0.16f), Kicked(0.26f), TolvarkClips.Ready(0.56f)],
    };

    public static KeyframeClip BeamStart => new("BeamStart", 0.4f)
    {
        Events = [TolvarkSounds.BeamCharge.At(0f), new(0.36f, BeamOn)],
        Keys =
        [
            TolvarkClips.Ready(0f), TolvarkClips.Ready(0.18f) with { RightArm = TolvarkClips.Cocked, Waist = new(-6f, 30f, 0f) },
            Braced(0.34f, 0f),
        ],
    };

    /// <summary>Doesn't loop for ever, so that a cut-off beam lets go of the pose.</summary>
    public static KeyframeClip BeamLoop => new("BeamLoop", 2.4f)
    {
        InterruptibleFrom = 0f,
        Events = [.. Enumerable.Range(0, 5).Select(static i => TolvarkSounds.BeamHum.At(0.44f * i))],
        Keys = [.. Enumerable.Range(0, 25).Select(static i => Braced(0.1f * i, i % 2 * 0.02f))],
    };

    public static KeyframeClip BeamEnd => new("BeamEnd", 0.35f)
    {
        Events = [new(0.01f, BeamOff), TolvarkSounds.Hiss.At(0.02f)],
        Keys = [Braced(0f, 0f), Braced(0.14f, 0f) with { RightArm = Recoiled }, TolvarkClips.Ready(0.35f)],
    };

    /// <summary>Single torpedoes from each hand in turn, then two at once.</summary>
    public static KeyframeClip Salvo(int singles)
    {
        var beats = Enumerable.Range(0, singles).Select(static i => (Time: 0.2f + SalvoBeat * i, IsRight: i % 2 == 0)).ToList();
        var last = 0.3f + SalvoBeat * singles;
        return new KeyframeClip($"Salvo{singles + 2}", last + 0.36f)
        {
            Events = [.. beats.SelectMany(static beat => Fire(beat.Time, beat.IsRight ? Right : Left)), .. Fire(last, Both)],
            Keys =
            [
                TolvarkClips.Ready(0f),
                .. beats.Select(static beat => beat.IsRight ? OneHanded(beat.Time) : OneHanded(beat.Time).Mirrored()),
                Level(last),
                Kicked(last + 0.1f),
                TolvarkClips.Ready(last + 0.36f),
            ],
        };
    }

    private static KeyframeClip Launch(string name, string launch) => new(name, 0.36f)
    {
        Events = Fire(0.1f, launch),
        Keys =
        [
            TolvarkClips.Ready(0f),
            new(0.09f) { Waist = new(4f, -28f, 0f), RightArm = Aimed },
            new(0.18f) { IsSharp = true, Waist = new(-8f, -6f, 0f), RightArm = Recoiled },
            TolvarkClips.Ready(0.36f),
        ],
    };

    private static ClipEvent[] Fire(float time, string launch) => [new(time, launch), TolvarkSounds.TorpedoLaunch.At(time)];

    private static PoseKey OneHanded(float time) => new(time) { Waist = new(0f, -20f, 0f), RightArm = Aimed, LeftArm = Recoiled };

    private static PoseKey Level(float time) => new(time) { Waist = new(10f, 0f, 0f), Arms = Aimed };

    private static PoseKey Kicked(float time) => new(time) { IsSharp = true, Waist = new(-18f, 0f, 0f), Arms = Recoiled };

    /// <summary>The left hand steadies the right wrist.</summary>
    private static PoseKey Braced(float time, float shudder) => new(time)
    {
        Hips = new(0f, -0.22f, -shudder),
        Pelvis = new(6f, 0f, 0f),
        Waist = new(6f - 60f * shudder, -14f, 0f),
        RightArm = new(0f, -0.04f + shudder, 0.98f) { Grip = 0f, Wrist = -75f },
        LeftArm = new(-0.56f, -0.1f, 0.66f) { Grip = 0.8f },
        LeftLeg = Leg.Planted(0.2f, 0.3f),
        RightLeg = Leg.Planted(0.2f, -0.36f) with { Turn = 45f },
    };
}
