using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Clips;

/// <summary>Adds traversal animations to a set: swinging, walls, ledges, jets and wings.</summary>
public sealed class TraversalAnimations(ClipLibrary clips)
{
    /// <summary>Between runs that lie farther apart, the mixed feet would miss the wall.</summary>
    private static readonly float[] WallRunAngles = [0f, -45f, 45f, -90f, 90f];

    /// <summary>
    /// Swinging, zipping and perching. "WebSwing" 0 hangs on the right hand and 1 on the left, bent by "WebSwingAngle";
    /// "WebZip" flies toward a hold, into which "WebZipState" lets the body crouch.
    /// </summary>
    public AnimationSet AddStrands(AnimationSet set) => set
        .Stand(new Stance(clips[Traversing.Perch], static a => a.GetBool("isOnPillar")))
        .On("Perch", clips[Traversing.PerchLand])
        .On("WebShot", Upper(Traversing.ShootRight), Upper(Traversing.ShootLeft))
        .On("WebSwing", Swing(static p => p), Swing(static p => p.Mirrored(p.Name + "Left")))
        .On("WebRelease", Flight(Traversing.SwingRelease), Flight(Jumping.Somersault))
        .On("WebZipShot", clips[Traversing.ZipShoot])
        .On("ZipJump", clips[Traversing.ZipJump])
        .On("WebZip", Motion.Along("WebZipState", (0f, clips[Traversing.ZipFly]), (1f, clips[Traversing.ZipArrive])));

    /// <summary>Running up and along walls, climbing them and hanging on their edges.</summary>
    public AnimationSet AddWalls(AnimationSet set) => set
        .Stand(new Stance(
            Motion.Along("ClimbSpeed", (0f, clips[Climbing.Cling]), (0.3f, clips[Climbing.Crawl])),
            static a => a.GetBool("IsClimbing")))
        .Stand(new Stance(
            Motion.Along("WallRunDirection", [.. WallRunAngles.Select(angle => (angle / 90f, clips[Traversing.WallRun(angle)]))]),
            static a => a.GetBool("IsWallRunning")))
        .Stand(new Stance(clips[Traversing.WallHold], static a => a.GetBool("IsWallRunning") && a.GetFloat("WallRunSpeed") < 0.1f))
        .On("ForceWallRun", 0, null)
        .On("ForceClimbing", 0, null)
        .On("WallHang", clips[Climbing.Hang])
        .On("ClimbOver", clips[Climbing.ClimbOver]);

    /// <summary>Hovering on jets, leaning into the flight by "HoverSide" and "HoverForward".</summary>
    public AnimationSet AddJets(AnimationSet set) => set.On("Hover", Motion.Across("HoverSide", "HoverForward",
        (0f, 0f, clips[Flying.Hover]), (0f, 1f, clips[Flying.JetAhead]), (0f, -1f, clips[Flying.JetBack]),
        (1f, 0f, clips[Flying.JetRight]), (-1f, 0f, clips[Flying.JetLeft])));

    /// <summary>Gliding on spread wings, down to up by "ForwardTilt".</summary>
    public AnimationSet AddWings(AnimationSet set) => set
        .On("ShowWings", Motion.Along(
            "ForwardTilt",
            (0f, clips[Flying.Glide]), (-1f, clips[Flying.GlideDive]), (1f, clips[Flying.GlideUp])))
        .On("WingsLand", clips[Flying.GlideLand]);

    private static bool IsInAir(Animator animator) => !animator.GetBool("isGrounded");

    private AnimatorAction Upper(IClipPlan plan) => new(clips[plan]) { Part = BodyPart.Upper, FadeIn = 0.14f };

    private AnimatorAction Flight(IClipPlan plan) => new(clips[plan]) { FadeIn = 0.3f, While = IsInAir };

    private AnimatorAction Swing(Func<ClipPlan, ClipPlan> hand) => new(Motion.Along("WebSwingAngle",
        (0f, clips[hand(Traversing.SwingLow)]), (-55f, clips[hand(Traversing.SwingBack)]), (55f, clips[hand(Traversing.SwingFront)])))
    {
        FadeIn = 0.25f,
        While = IsInAir,
    };
}
