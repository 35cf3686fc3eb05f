using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Heroes.Tolvark.Clips;

/// <summary>The triggers of Tolvark's moves, and the clips that they play.</summary>
public static class TolvarkAnimations
{
    /// <summary>Left, right, both palms, then the uppercut.</summary>
    public static readonly TriggerId Punch = new("TolvarkPunch");

    /// <summary>With a hit at its end, then without.</summary>
    public static readonly TriggerId Rush = new("TolvarkRush");

    /// <summary>The wind-up, the flight, then the impact.</summary>
    public static readonly TriggerId Dive = new("TolvarkDive");

    /// <summary>Right, left, then both.</summary>
    public static readonly TriggerId Launch = new("TolvarkLaunch");

    /// <summary>Four torpedoes, then six.</summary>
    public static readonly TriggerId Salvo = new("TolvarkSalvo");

    /// <summary>The start, the loop, then the end.</summary>
    public static readonly TriggerId Beam = new("TolvarkBeam");

    /// <summary>Two turns, then the burst.</summary>
    public static readonly TriggerId Maelstrom = new("TolvarkMaelstrom");

    public static readonly TriggerId Plunge = new("TolvarkPlunge");
    public static readonly TriggerId Torch = new("TolvarkTorch");
    public static readonly TriggerId Vent = new("TolvarkVent");

    public static AnimationSet AddTolvarkMoves(this AnimationSet set, ClipLibrary clips)
    {
        return set
            .On(
                Punch,
                Strike(
                    TolvarkClips.Piston.Mirrored("PistonLeft") with { Events = TolvarkClips.PistonEvents(HumanBone.LeftHand) },
                    HumanBone.LeftFingers),
                Strike(TolvarkClips.Piston, HumanBone.RightFingers),
                Strike(TolvarkClips.Palms, HumanBone.RightFingers),
                Strike(TolvarkClips.Uppercut, HumanBone.RightFingers))
            .On(
                Rush,
                Whole(TolvarkClips.Rush),
                Whole(TolvarkClips.Rush with { Name = "JetRushOnly", Events = [TolvarkSounds.JetBurst.At(0f)] }))
            .On(Dive, Whole(TolvarkClips.Gather), Whole(TolvarkClips.Swoop), Whole(TolvarkClips.Impact))
            .On(Launch, Upper(TolvarkShootClips.LaunchRight), Upper(TolvarkShootClips.LaunchLeft), Upper(TolvarkShootClips.LaunchBoth))
            .On(Salvo, Upper(TolvarkShootClips.Salvo(singles: 2)), Upper(TolvarkShootClips.Salvo(singles: 4)))
            .On(Beam, Whole(TolvarkShootClips.BeamStart), Whole(TolvarkShootClips.BeamLoop), Whole(TolvarkShootClips.BeamEnd))
            .On(
                Maelstrom,
                Whole(TolvarkPowerClips.Turn(0f, 0.35f)),
                Whole(TolvarkPowerClips.Turn(0.35f, 0.9f)),
                Whole(TolvarkPowerClips.Burst))
            .On(Plunge, Whole(TolvarkPowerClips.Plunge))
            .On(Torch, Whole(TolvarkPowerClips.Torch))
            .On(Vent, Whole(TolvarkPowerClips.Vent));

        AnimatorAction Whole(KeyframeClip clip) => new(clips[clip]) { FadeIn = 0.06f };

        // The legs go on running or hovering.
        AnimatorAction Upper(KeyframeClip clip) => Whole(clip) with { Mask = BodyMask.Upper };

        AnimatorAction Strike(KeyframeClip clip, HumanBone limb) => StrikeArc.AddTo(Whole(clip.WithStep(0.35f)), limb, clip.HitTime());
    }
}
