using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Characters.Clips;

/// <summary>Adds traversal animations to a set: swinging, walls, ledges and jets.</summary>
public sealed class TraversalAnimations(ClipLibrary clips)
{
    /// <summary>The next swing waits for the release animation, so all variants take the same seconds.</summary>
    private const float ReleaseTime = 0.7f;

    /// <summary>Between runs that lie farther apart, the mixed feet would miss the wall.</summary>
    private static readonly float[] WallRunAngles = [0f, -45f, 45f, -90f, 90f];

    /// <summary>
    /// Swinging, zipping and perching. "WebSwing" 0 hangs on the right hand and 1 on the left, bent by "WebSwingAngle";
    /// "WebZip" flies toward a hold, into which "WebZipState" lets the body crouch.
    /// </summary>
    public AnimationSet AddSwinging(AnimationSet set) => set
        .AddStance(new Stance(clips[TraversalClips.Perch], static a => IsPerched(a) && a.GetFloat("MovementSpeed") == 0f))
        .On(Triggers.Perch, new AnimatorAction(clips[TraversalClips.PerchLand]) { While = IsPerched })
        .On(Triggers.WebShot, Upper(TraversalClips.ShootRight), Upper(TraversalClips.ShootLeft))
        .On(Triggers.WebSwing, Swing(static p => p), Swing(static p => p.Mirrored(p.Name + "Left")))
        .On(Triggers.WebRelease, Flight(SwingClips.SwingRelease), Flight(SwingClips.SwingFlip))
        .On(Triggers.WebZipShot, new AnimatorAction(clips[TraversalClips.ZipShoot]) { Speed = 2f, FadeIn = 0.08f })
        .On(Triggers.ZipJump, clips[TraversalClips.ZipJump])
        .On(Triggers.WebZip, CommonAnimations.InAir(
            Motion.Blend1D("WebZipState", (0f, clips[TraversalClips.ZipFly]), (1f, clips[TraversalClips.ZipArrive]))));

    /// <summary>Running up and along walls, climbing them and hanging on their edges.</summary>
    public AnimationSet AddWalls(AnimationSet set) => set
        .AddStance(new Stance(
            Motion.Blend1D("ClimbSpeed", (0f, clips[ClimbClips.Cling]), (0.3f, clips[ClimbClips.Crawl])),
            static a => a.GetBool("IsClimbing")))
        .AddStance(new Stance(
            Motion.Blend1D("WallRunDirection", [.. WallRunAngles.Select(angle => (angle / 90f, clips[TraversalClips.WallRun(angle)]))]),
            static a => a.GetBool("IsWallRunning")))
        .AddStance(new Stance(clips[TraversalClips.WallHold], static a => a.GetBool("IsWallRunning") && a.GetFloat("WallRunSpeed") < 0.1f))
        .On(Triggers.ForceWallRun, 0, null)
        .On(Triggers.ForceClimbing, 0, null)
        .On(Triggers.WallHang, clips[ClimbClips.Hang])
        .On(Triggers.ClimbOver, clips[ClimbClips.ClimbOver]);

    /// <summary>Hovering on jets, leaning into the flight by "HoverSide" and "HoverForward".</summary>
    public AnimationSet AddJets(AnimationSet set) => set.On(Triggers.Hover, CommonAnimations.InAir(Motion.Blend2D(
        "HoverSide", "HoverForward",
        (0f, 0f, clips[FlightClips.Hover]), (0f, 1f, clips[FlightClips.JetAhead]), (0f, -1f, clips[FlightClips.JetBack]),
        (1f, 0f, clips[FlightClips.JetRight]), (-1f, 0f, clips[FlightClips.JetLeft]))));

    private static bool IsPerched(Animator animator) => animator.GetBool("isOnPillar");

    private AnimatorAction Upper(IClipSource plan) => new(clips[plan]) { Mask = BodyMask.Upper, FadeIn = 0.14f };

    private AnimatorAction Flight(KeyframeClip clip) =>
        CommonAnimations.InAir(clips[clip]) with { Speed = clip.Length / ReleaseTime, FadeIn = 0.18f };

    private AnimatorAction Swing(Func<KeyframeClip, KeyframeClip> hand) => CommonAnimations.InAir(Motion.Blend1D("WebSwingAngle",
        (8f, clips[hand(SwingClips.SwingLow)]), (-48f, clips[hand(SwingClips.SwingBack)]), (-16f, clips[hand(SwingClips.SwingDown)]),
        (42f, clips[hand(SwingClips.SwingFront)]))) with
    {
        FadeIn = 0.25f,
    };
}
