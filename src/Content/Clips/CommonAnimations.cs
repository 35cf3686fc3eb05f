using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Clips;

/// <summary>
/// What every fighter in the city can do. A hero or an enemy builds its own set on this one and adds or replaces
/// stances and triggers; a variant that it changes in length or blow needs a number of its own.
/// </summary>
public sealed class CommonAnimations
{
    /// <summary>The pace in metres a second at which a full "MovementSpeed" runs in place.</summary>
    private const float TopPace = 7f;

    private readonly ClipLibrary _clips;

    public CommonAnimations(ClipLibrary clips)
    {
        _clips = clips;
        Set = new AnimationSet("Common").PaceBy("MovementSpeed", TopPace).BrakeBy(clips[Traversing.RunStop]);
        AddStances();
        AddReactions();
        AddFalls();
    }

    public AnimationSet Set { get; }

    /// <summary>All gaits around one way of standing.</summary>
    public Motion GaitsFrom(IClipPlan standing) => Motion.Gaits(
        _clips[standing],
        _clips[Walking.Walk], _clips[Walking.Jog], _clips[Walking.Run], _clips[Walking.Sprint],
        _clips[Walking.WalkBack], _clips[Walking.RunBack], _clips[Walking.StrafeLeft], _clips[Walking.StrafeRight]);

    private void AddStances() => Set
        .Stand(new Stance(GaitsFrom(Walking.Idle)))
        .Stand(new Stance(GaitsFrom(Fighting.Guard), static a => a.GetInt("IdleStyleId") == 1))
        .Stand(new Stance(_clips[Jumping.Fall], static a => a.GetBool("Falling")));

    private void AddReactions() => Set
        .On("interrupt", 0, null)
        .On("Hit", _clips[Reacting.HitInFace], _clips[Reacting.HitInBody], _clips[Reacting.HitFromLeft], _clips[Reacting.HitFromRight])
        .On("KnockDown_Up", new AnimatorAction(_clips[Reacting.KnockedUp]) { FadeIn = 0.08f }, _clips[Reacting.Launched])
        .On("KnockDown_Down", _clips[Reacting.KnockedDown], _clips[Reacting.KnockedDown])
        .On("KnockDown_End", Struck(Reacting.GroundHit), Struck(Reacting.Slammed))
        .On("StandUp", _clips[Reacting.StandUp])
        .VariantsBy("DeathTrigger", "DeathType")
        .On("DeathTrigger", Dying(Reacting.DieBackward), Dying(Reacting.DieForward));

    private void AddFalls() => Set
        .On("Fall", InAir(Motion.Along("FallingState", (0f, _clips[Jumping.Fall]), (1f, _clips[Jumping.Dive]))))
        .On("Jump", _clips[Jumping.Jump], _clips[Jumping.Somersault])
        .On("Land", _clips[Jumping.Land], _clips[Jumping.LandRoll], _clips[Jumping.LandHard]);

    private static AnimatorAction InAir(Motion motion) => new(motion) { While = static a => !a.GetBool("isGrounded") };

    private AnimatorAction Struck(IClipPlan plan) => new(_clips[plan]) { FadeIn = 0.05f };

    private AnimatorAction Dying(IClipPlan plan) => new(_clips[plan]) { While = static a => a.GetBool("Death") };
}
