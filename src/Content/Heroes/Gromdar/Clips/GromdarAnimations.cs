using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Heroes.Gromdar.Clips;

/// <summary>The triggers of Gromdar's moves, and the clips that they play.</summary>
public static class GromdarAnimations
{
    /// <summary>The animator flag that holds the pose of <see cref="Charge"/>.</summary>
    public const string IsCharging = "IsCharging";

    /// <summary>His variant of <see cref="Triggers.Fall"/>.</summary>
    public const int FallVariant = 1;

    /// <summary>Right, left, then both fists.</summary>
    public static readonly TriggerId Swat = new("GromdarSwat");

    /// <summary>The crouch, the flight, then the blow.</summary>
    public static readonly TriggerId Pounce = new("GromdarPounce");

    /// <summary>Right, left, then the leap onto both fists.</summary>
    public static readonly TriggerId Quake = new("GromdarQuake");

    /// <summary>A stone, then a boulder.</summary>
    public static readonly TriggerId Dig = new("GromdarDig");

    /// <inheritdoc cref="Dig"/>
    public static readonly TriggerId Hurl = new("GromdarHurl");

    /// <summary>From a stand, from the run, then off a wall by the left and by the right hand.</summary>
    public static readonly TriggerId Push = new("GromdarPush");

    /// <summary>In the open, then up a wall, reaching with the right and with the left hand.</summary>
    public static readonly TriggerId Soar = new("GromdarSoar");

    /// <summary>By the left hand, then by the right.</summary>
    public static readonly TriggerId Grip = new("GromdarGrip");

    /// <summary>To a stand, then into the run.</summary>
    public static readonly TriggerId Land = new("GromdarLand");

    public static readonly TriggerId Barge = new("GromdarBarge");
    public static readonly TriggerId Charge = new("GromdarCharge");
    public static readonly TriggerId Clap = new("GromdarClap");
    public static readonly TriggerId Scoop = new("GromdarScoop");
    public static readonly TriggerId Stamp = new("GromdarStamp");

    public static AnimationSet AddGromdarMoves(this AnimationSet set, ClipLibrary clips)
    {
        return set
            .On(
                Swat,
                Strike(GromdarClips.Swat, HumanBone.RightFingers),
                Strike(Mirror(GromdarClips.Swat), HumanBone.LeftFingers),
                Strike(GromdarClips.Smash, HumanBone.RightFingers))
            .On(Pounce, Whole(GromdarLeapClips.Crouch), Whole(GromdarClips.Pounce), Whole(GromdarClips.PounceHit))
            .On(Quake, Whole(GromdarClips.Pound), Whole(Mirror(GromdarClips.Pound)), Whole(GromdarClips.Quake))
            .On(Dig, Whole(GromdarThrowClips.Dig), Whole(GromdarThrowClips.Dig) with { Speed = 0.7f })
            .On(Hurl, Whole(GromdarThrowClips.Hurl), Whole(GromdarThrowClips.Heave))
            .On(
                Push,
                Whole(GromdarLeapClips.Crouch),
                Whole(GromdarLeapClips.Crouch) with { Speed = 1.6f },
                Whole(GromdarLeapClips.PullUp),
                Whole(Mirror(GromdarLeapClips.PullUp)))
            .On(Soar, InAir(GromdarLeapClips.Soar), InAir(GromdarLeapClips.Reach), InAir(Mirror(GromdarLeapClips.Reach)))
            .On(Grip, InAir(GromdarLeapClips.Grip), InAir(Mirror(GromdarLeapClips.Grip)))
            .On(Triggers.Fall, FallVariant, InAir(GromdarLeapClips.Fall) with { FadeIn = 0.45f })
            .On(
                Land,
                Whole(GromdarLeapClips.Land),
                Whole(GromdarLeapClips.Land with { Name = "GromdarLandOn", InterruptibleFrom = 0.25f }) with { Speed = 1.8f })
            .On(Triggers.Evasion, 1, Whole(GromdarClips.Roll) with { FadeIn = 0.1f })
            .On(Barge, Whole(GromdarClips.Barge))
            .On(
                Charge,
                Whole(GromdarClips.Charge) with { Mask = BodyMask.Upper, FadeIn = 0.15f, While = static a => a.GetBool(IsCharging) })
            .On(Clap, Whole(GromdarThrowClips.Clap))
            .On(Scoop, Whole(GromdarThrowClips.Scoop))
            .On(Stamp, Whole(GromdarThrowClips.Stamp));

        static KeyframeClip Mirror(KeyframeClip clip) => clip.Mirrored(clip.Name + "Mirrored");

        AnimatorAction Whole(KeyframeClip clip) => new(clips[clip]) { FadeIn = 0.07f };

        AnimatorAction InAir(KeyframeClip clip) => CommonAnimations.InAir(Whole(clip));

        AnimatorAction Strike(KeyframeClip clip, HumanBone limb) => StrikeArc.AddTo(Whole(clip.WithStep(0.22f)), limb, clip.HitTime());
    }
}
