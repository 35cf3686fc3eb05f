using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Units;

namespace Skyline.Content.Enemies.Shared;

/// <summary>Building blocks of the enemies' clips.</summary>
internal static class EnemyClips
{
    public static readonly Leg LeadFoot = Leg.Planted(0.08f, 0.24f) with { Turn = 5f };
    public static readonly Leg RearFoot = Leg.Planted(0.10f, -0.26f) with { Turn = 45f, Heel = 10f };

    /// <summary>A loop that breathes around one pose.</summary>
    public static KeyframeClip Stance(string name, PoseKey pose, float seconds, float bob) => new(name, seconds)
    {
        Loops = true,
        Overlap = 0.05f,
        Keys = [pose, new(seconds / 2f) { Hips = pose.Hips + Maths.Up * bob, Waist = pose.Waist - new Vector3(3f, 0f, 0f) }],
    };

    public static PoseKey At(this PoseKey pose, float time) => pose with { Time = time };

    /// <summary>A copy that begins with the sound that announces the attack.</summary>
    public static KeyframeClip WithTell(this KeyframeClip clip, string name, SoundDefinition sound) =>
        clip with { Name = name, Events = [sound.At(0.02f), .. clip.Events] };

    /// <summary>Lets the danger sign grow until the hit, for skills that don't drive it themselves.</summary>
    public static ClipEvent[] Warning(float hit, bool goesOn = false) =>
    [
        .. Enumerable.Range(0, 8).Select(i => Threat(hit * i / 9f, Maths.Lerp(UnitUtils.MinimalThreat, 1f, i / 7f))),
        Threat(hit, goesOn ? 1f : 0f),
    ];

    public static ClipEvent Threat(float time, float amount) => new(time, nameof(UnitAnimator.SetAttackThreat), amount);

    /// <summary>A shot of the shared clips for a skill that plays the weapon's effects itself.</summary>
    public static KeyframeClip AsShot(this KeyframeClip clip, string name, float length) =>
        clip with { Name = name, Length = length, Events = [.. clip.Events.Where(static e => e.Name == AnimatorEventsConfig.SHOOT)] };

    /// <summary>Shuffles round on the spot in a stance; to the right for a side of 1.</summary>
    public static KeyframeClip Turn(KeyframeClip stance, float side)
    {
        const float seconds = 0.5f;
        const float degrees = 135f;
        var pose = stance.Keys[0];
        return new KeyframeClip($"{stance.Name}Turn{(side > 0f ? "Right" : "Left")}", seconds)
        {
            Keys =
            [
                At(0f), At(0.25f) with { LeftLeg = Lifted(pose.LeftLeg) }, At(0.5f), At(0.75f) with { RightLeg = Lifted(pose.RightLeg) },
                At(1f),
            ],
        };

        PoseKey At(float phase) => pose with { Time = phase * seconds, Heading = phase * degrees * side };

        static Leg? Lifted(Leg? leg) =>
            leg is { } planted ? planted with { Step = planted.Step + Vector3.UnitY * 0.08f, Heel = 20f } : null;
    }
}
