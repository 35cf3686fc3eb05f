using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Enemies.Shared;
using Skyline.Content.Ui.Progression;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Effects;

namespace Skyline.Content.Enemies.Bosses.Shared;

/// <summary>Makes the bosses' clips from their poses, so that all tells have the same rhythm.</summary>
internal static class BossClips
{
    public const float RunLength = 0.9f;
    public const string HideEvent = "hideMesh";
    public const string ShowEvent = "showMesh";

    public static readonly TriggerId Open = new("BossOpen");
    public static readonly TriggerId Rally = new("BossRally");

    /// <summary>Starts <see cref="Spent"/>, which lasts until another clip is played.</summary>
    public static readonly TriggerId Beaten = new("BossBeaten");

    private const float OpenLength = 2f;
    private const float RallyLength = 1.5f;
    private const float Swing = 0.11f;

    /// <summary>On one knee, out of breath, with whatever he fought with hanging down.</summary>
    public static KeyframeClip Spent => Stance("BossSpent", OnOneKnee, seconds: 1.7f, bob: 0.035f);

    private static PoseKey OnOneKnee => new(0f)
    {
        Hips = new(0f, -0.44f, -0.06f), Pelvis = new(4f, -8f, 0f), Waist = new(24f, 6f, 4f), Look = new(-4f, 0f, 5f),
        RightArm = new(0.3f, -0.85f, 0.12f) { Grip = 0.8f }, LeftArm = new(0f, -0.42f, 0.55f) { Elbow = new(1f, 0.1f, 0f), Grip = 0.4f },
        LeftLeg = Leg.Planted(0.14f, 0.36f), RightLeg = Leg.Planted(0.12f, -0.42f) with { Heel = 60f },
    };

    /// <summary>Breathes, sways and looks about: with less, a boss who talks before the camera would look frozen.</summary>
    public static KeyframeClip Stance(string name, PoseKey pose, float seconds, float bob)
    {
        const int breaths = 4;
        return new KeyframeClip(name, breaths * seconds)
        {
            Loops = true,
            Overlap = 0.05f,
            Keys = [.. Enumerable.Range(0, 2 * breaths).Select(i => Breathe(i * seconds / 2f, i % 2, MathF.Sin(i * MathF.PI / breaths)))],
        };

        PoseKey Breathe(float time, float air, float side) => pose.At(time) with
        {
            Hips = pose.Hips + new Vector3(0.04f * side, bob * air, 0f),
            Waist = pose.Waist + new Vector3(-5f * air, -7f * side, 0f),
            Look = pose.Look + new Vector3(3f * air, 14f * side, 5f * side),
            RightArm = pose.RightArm is { } arm ? arm with { Up = arm.Up + 0.06f * air - 0.2f * side } : null,
        };
    }

    public static ClipEvent Effect(float time, string tag) => new(time, nameof(UnitAnimator.ShowEffect), tag);

    public static ClipEvent Hit(float time) => new(time, AnimatorEventsConfig.CHECK_FOR_HIT);

    public static ClipEvent Shake(float time, float strength) =>
        new(time, nameof(UnitAnimator.PlayGameEffect), new GameEffectPreset { Shake = true, ShakeIntence = strength });

    /// <summary>Of a blast round the boss: the ring on the ground and the danger sign.</summary>
    public static ClipEvent[] BurstWarning() => [Effect(0f, BossEffects.BurstWarning), .. EnemyClips.Warning(BossEffects.BurstDelay)];

    /// <summary>Winds up early, holds the tell, strikes at the given time and comes back.</summary>
    public static KeyframeClip Attack(
        string name, PoseKey stance, PoseKey tell, PoseKey strike, float hit, float recovery, params ClipEvent[] events) =>
        new(name, hit + recovery)
        {
            Events = events,
            Keys =
            [
                stance, tell.At(hit * 0.4f), Strained(tell).At(hit - Swing), strike.At(hit) with { IsSharp = true },
                strike.At(hit + recovery * 0.45f), stance.At(hit + recovery),
            ],
        };

    /// <summary>Goes from one pose into another and stays there.</summary>
    public static KeyframeClip Move(string name, PoseKey from, PoseKey to, float seconds, params ClipEvent[] events) =>
        new(name, seconds) { Events = events, Keys = [from, to.At(seconds * 0.45f), Strained(to).At(seconds)] };

    public static KeyframeClip Vanish(string name, PoseKey from, PoseKey to, string effect) =>
        Move(name, from, to, 0.45f, BossSounds.Vanish.At(0.15f), Effect(0.28f, effect), new(0.35f, HideEvent));

    public static KeyframeClip Appear(string name, PoseKey from, PoseKey to, string effect) =>
        Move(name, from, to, 0.35f, BossSounds.Vanish.At(0f), Effect(0f, effect), new(0.08f, ShowEvent));

    /// <summary>Keyframed, because it has to end by itself.</summary>
    public static KeyframeClip Run(string name, PoseKey pose, SoundDefinition step, string effect)
    {
        const int quarters = 12;
        Leg[] cycle =
            [Leg.Free(0.1f, -0.72f, 0.45f), Leg.Free(0.1f, -0.8f, -0.1f), Leg.Free(0.1f, -0.6f, -0.7f), Leg.Free(0.1f, -0.45f, 0f)];
        var footfalls = Enumerable.Range(0, quarters / 2).Select(static i => i * 2 * RunLength / quarters);
        return new KeyframeClip(name, RunLength)
        {
            Events = [.. footfalls.SelectMany(time => new[] { step.At(time), Effect(time, effect) })],
            Keys =
            [
                .. Enumerable.Range(0, quarters + 1).Select(i => pose.At(i * RunLength / quarters) with
                {
                    Hips = new(0f, i % 2 == 0 ? -0.1f : -0.18f, 0f),
                    LeftLeg = cycle[i % 4],
                    RightLeg = cycle[(i + 2) % 4],
                }),
            ],
        };
    }

    /// <summary>Adds the opening, in which the boss sways between two poses, the gesture that begins a stage, and the end.</summary>
    public static AnimationSet WithStages(
        this AnimationSet set, ClipLibrary clips, KeyframeClip stance, (PoseKey First, PoseKey Second) open, PoseKey rally,
        SoundDefinition voice)
    {
        var rest = stance.Keys[0];
        var gathered = rest with { Hips = new(0f, -0.28f, -0.05f), Waist = new(38f, 0f, 0f), Look = new(30f, 0f, 0f) };
        return set
            .On(Beaten, clips[Spent])
            .On(Open, clips[new KeyframeClip($"{stance.Name}Open", OpenLength)
            {
                Events = [EnemyClips.Threat(0f, 0f), BossSounds.Opening.At(0.05f), Effect(0.05f, BossEffects.Opening)],
                Keys =
                [
                    rest, .. Enumerable.Range(0, 6).Select(i => (i % 2 == 0 ? open.First : open.Second).At(0.25f + i * 0.3f)),
                    rest.At(OpenLength),
                ],
            }])
            .On(Rally, clips[new KeyframeClip($"{stance.Name}Rally", RallyLength)
            {
                Events = [voice.At(0.4f), Effect(0.5f, BossEffects.Rally), Shake(0.5f, 1.4f)],
                Keys =
                [
                    rest, gathered.At(0.35f), rally.At(0.5f) with { IsSharp = true }, Strained(rally).At(1.2f), rest.At(RallyLength),
                ],
            }]);
    }

    /// <summary>A held pose keeps moving a little, or it would look frozen.</summary>
    private static PoseKey Strained(PoseKey pose) => pose with { Waist = pose.Waist * 1.25f, Hips = pose.Hips * 1.15f };
}
