using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Engine.Core.Numerics;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Cinematics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Presentation.Webs;
using Skyline.Skills.Traversal.Swinging;

namespace Skyline.Content.Missions.Stunts;

/// <summary>A scripted swing: a leap, a dive, one strand and the way up again. The player holds the button for it, and lets go.</summary>
/// <param name="Variant">Its variant of <see cref="Trigger"/>.</param>
/// <param name="Place">The origin of the mission that uses it.</param>
/// <param name="Start">Where the hero leaps off, from that place.</param>
/// <param name="Heading">The direction of the swing.</param>
/// <param name="Depth">Metres from the start of the swing down to its lowest point.</param>
/// <param name="Length">Metres ahead at its end.</param>
/// <param name="Anchor">Where the strand sticks, from the start of the swing: right, up, ahead.</param>
public record SwingStunt(int Variant, SpawnPointId Place, Vector3 Start, float Heading, float Depth, float Length, Vector3 Anchor)
{
    public const string HoldHint = "SwingLesson.Hold";
    public const string ReleaseHint = "SwingLesson.Release";
    public const string LineHint = "WashingLine.Hold";
    public const string LeaveLineHint = "WashingLine.Release";
    public const string HookHint = "CraneHook.Hold";
    public const string UnhookHint = "CraneHook.Release";

    /// <summary>The share of its length after which he hangs on the strand.</summary>
    protected const float StrandAhead = 0.3f;

    public static readonly TriggerId Trigger = new("SwingStunt");

    private const string SkillKey = "SwingStunt";
    private const string HoldEvent = "StartHoldTutorial";
    private const string ReleaseEvent = "StartReleaseTutorial";
    private const float StrandTime = 2f;
    private const float Duration = 3.9f;

    /// <summary>What asks the player to hold the button and to let go.</summary>
    public (string Hold, string Release) Hints { get; init; } = (HoldHint, ReleaseHint);

    /// <summary>The feet of the hero at the end of the swing, from where he leaps off.</summary>
    public Vector3 SwingEnd => SwingStart + OnStrand(0.8f, 1f).Travel;

    public KeyframeClip Clip => new($"SwingStunt{Variant}", SwingEndTime + TimeAfterSwing)
    {
        Overlap = 0.03f,
        Events = [Sounds.Jump.At(0.3f), .. SwingEvents.Select(swung => swung with { Time = swung.Time + Delay }), .. EventsAfterSwing],
        Keys =
        [
            PersonalityClips.HeroicIdle.Keys[0] with { Travel = Vector3.Zero },
            BlockClips.Crouch.Keys[0] with { Time = 0.28f, Travel = Vector3.Zero },
            .. KeysBeforeSwing,
            .. SwingKeys.Select(pose => pose with { Time = pose.Time + Delay, Travel = pose.Travel + SwingStart }),
            .. KeysAfterSwing,
        ],
    };

    /// <summary>By how many seconds the swing comes later, if he doesn't leap right into it.</summary>
    protected virtual float Delay => 0f;

    /// <summary>Where the swing begins, from where he leaps off.</summary>
    protected virtual Vector3 SwingStart => Vector3.Zero;

    protected virtual float TimeAfterSwing => 0f;

    protected virtual IEnumerable<PoseKey> KeysBeforeSwing => [];

    protected virtual IEnumerable<PoseKey> KeysAfterSwing => [];

    protected virtual IEnumerable<ClipEvent> EventsAfterSwing => [];

    protected float SwingEndTime => Duration + Delay;

    private ClipEvent[] SwingEvents =>
    [
        Sounds.Whoosh.At(1.1f),
        new(1.55f, HoldEvent),
        Sounds.StrandShot.At(StrandTime),
        new(StrandTime, nameof(UnitAnimator.WebShoot), new WebSpawnConfig
        {
            // Goes by itself, as a mission that is restarted cuts the clip short.
            From = HumanBone.RightHand, To = Anchor - StrandPoint, IsRelative = true, Lifetime = 1.75f,
        }),
        Sounds.Whoosh.At(2.9f),
        new(3.5f, ReleaseEvent),
    ];

    private PoseKey[] SwingKeys =>
    [
        JumpClips.Gathered(0.55f) with { Travel = new(0f, 2f, 1.6f) },
        JumpClips.Swoop.Keys[0] with { Time = 1f, Travel = new(0f, 1.6f, 6.5f) },
        JumpClips.Dive.Keys[0] with
        {
            Time = 1.55f, BodyRotation = new(140f, 0f, -8f), Travel = Along(0.2f, 0.17f) + Maths.Forward * 3f,
        },
        SwingClips.SwingBack.Keys[0] with { Time = StrandTime, Travel = StrandPoint, Heading = 0f },
        Swing(SwingClips.SwingDown.Keys[0], 2.5f, down: 0.85f, ahead: 0.47f),
        Swing(SwingClips.SwingLow.Keys[0], 3f, down: 1f, ahead: 0.67f),
        Swing(SwingClips.SwingFront.Keys[0], 3.55f, down: 0.92f, ahead: 0.88f),
        Swing(JumpClips.Gathered(3.9f), 3.9f, down: 0.8f, ahead: 1f) with { IsSharp = true },
    ];

    private Vector3 StrandPoint => Along(0.52f, StrandAhead) + Maths.Forward * 1.5f;

    public WebIntroConfig CreateLesson() => new()
    {
        TutorialAnimation = Trigger[Variant],
        TimeFreezeDuration = 0.25f,
        TimeUnfreezeDuration = 0.15f,
        StartHoldTutorialEvent = HoldEvent,
        StartReleaseTutorialEvent = ReleaseEvent,
        ButtonAction = SkillFamilies.WebSwing,
        HoldPanelName = Hints.Hold,
        ReleasePanelName = Hints.Release,
        DisableSkillButtons = true,
        EnabledSkills = [SkillFamilies.WebSwing],
        JumpSkill = new ReleaseWebSwingJumpSkillModel
        {
            Key = SkillKey,
            WebSwingingSkill = ThreadSwing.Create(ThreadSwing.CreateJump(SkillKey), SkillKey, ButtonState.None),
            Angle = 40f,
            Velocity = Length * 0.28f,
        },
    };

    /// <summary>Where he is, and which way he heads, after these shares of the swing's depth and length.</summary>
    protected virtual (Vector3 Travel, float Heading) OnStrand(float down, float ahead) => (Along(down, ahead), 0f);

    protected Vector3 Along(float down, float ahead) => new(0f, -Depth * down, Length * ahead);

    private PoseKey Swing(PoseKey pose, float time, float down, float ahead)
    {
        var (travel, heading) = OnStrand(down, ahead);
        return pose with { Time = time, Travel = travel, Heading = heading };
    }
}
