using Skyline.Content.Characters.Clips;
using Skyline.Content.Missions.Chases;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Heroes.Shared.Threads;

/// <summary>The triggers of the thread moves, and the clips that they play.</summary>
public static class ThreadAnimations
{
    /// <summary>Level, then upwards.</summary>
    public static readonly TriggerId Cast = new("ThreadCast");

    /// <summary>On the ground, then in the air.</summary>
    public static readonly TriggerId Coil = new("ThreadCoil");

    /// <summary>Head first, straight up, then in a somersault.</summary>
    public static readonly TriggerId Leap = new("ThreadLeap");

    /// <summary>With both feet, then with the fist.</summary>
    public static readonly TriggerId Strike = new("ThreadStrike");

    /// <summary>The grip, the pull to the hero, then the pull down.</summary>
    public static readonly TriggerId Yank = new("ThreadYank");

    /// <summary>The haul, the whirl, the wind-up, then the release.</summary>
    public static readonly TriggerId Throw = new("ThreadThrow");

    /// <summary>One shot, then the volley.</summary>
    public static readonly TriggerId Shot = new("ThreadShot");

    /// <summary>The drop, then the crouch on the ground.</summary>
    public static readonly TriggerId Land = new("ThreadLand");

    /// <summary>The flurry, the knee, then the flip's two kicks.</summary>
    public static readonly TriggerId Finisher = new("ThreadFinisher");

    public static readonly TriggerId Dash = new("ThreadDash");
    public static readonly TriggerId Launch = new("ThreadLaunch");
    public static readonly TriggerId Juggle = new("ThreadJuggle");
    public static readonly TriggerId SwingKick = new("ThreadSwingKick");

    public static AnimationSet AddThreadMoves(this AnimationSet set, ClipLibrary clips)
    {
        return set
            .On(Cast, Fast(ThreadClips.Cast), Fast(ThreadClips.CastUp))
            .On(Coil, Fast(ThreadClips.Coil), Fast(ThreadAirClips.Tuck))
            .On(Leap, Fast(ThreadAirClips.Pounce), Fast(ThreadAirClips.Rise), Fast(ThreadAirClips.Flip))
            .On(Strike, Fast(ThreadClips.DropKick), Fast(ThreadClips.DivingPunch))
            .On(Yank, Fast(ThreadClips.Grip), Fast(ThreadClips.Reel), Fast(ThreadClips.SlamDown))
            .On(Throw, Fast(ThreadThrowClips.Haul), Fast(ThreadThrowClips.Whirl), Fast(ThreadThrowClips.WindUp),
                Fast(ThreadThrowClips.Fling))
            .On(Shot, Fast(ThreadClips.Flick) with { Mask = BodyMask.Upper }, Fast(ThreadClips.Volley) with { Mask = BodyMask.Upper })
            .On(Land, Fast(ThreadAirClips.Drop), Fast(ThreadAirClips.Crouch))
            .On(Finisher, Fast(ThreadFinisherClips.Flurry), Fast(ThreadFinisherClips.Knee), Fast(ThreadFinisherClips.FlipKicks))
            .On(Dash, Fast(ThreadClips.LowDash))
            .On(Launch, Fast(MeleeClips.Uppercut with { Length = 0.5f }, 1.25f))
            .On(
                Juggle,
                Fast(HeavyAttackClips.AirPunch, 1.4f),
                Fast(HeavyAttackClips.AirKick, 1.4f),
                Fast(HeavyAttackClips.AirSpin, 1.3f),
                Fast(HeavyAttackClips.AirSmash, 1.1f))
            .On(SwingKick, Fast(ThreadAirClips.SwingKick))
            .AddStopCar(clips);

        AnimatorAction Fast(KeyframeClip clip, float speed = 1f) => new(clips[clip]) { FadeIn = 0.06f, Speed = speed };
    }
}
