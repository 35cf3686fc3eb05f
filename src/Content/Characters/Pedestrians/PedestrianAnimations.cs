using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Parameters = Skyline.World.Crowd.CityCrowdAnimatorHelper;

namespace Skyline.Content.Characters.Pedestrians;

/// <summary>How pedestrians move. Their gait follows their speed, so the triggers for gaits only end an action.</summary>
internal static class PedestrianAnimations
{
    public const float FallDuration = 3.4f;

    /// <summary>Falls on the back, lies dazed and gets up.</summary>
    private static KeyframeClip KnockedOver
    {
        get
        {
            var (fall, rise) = (ReactionClips.DieBackward, ReactionClips.StandUp);
            var riseTime = FallDuration - rise.Length;
            return new KeyframeClip("KnockedOver", FallDuration)
            {
                Keys = [.. fall.Keys, .. rise.Keys.Select(key => key with { Time = key.Time + riseTime })],
            };
        }
    }

    public static AnimationSet Create(ClipLibrary clips)
    {
        return new AnimationSet("Pedestrian")
            .AddStance(new Stance(Gaits(LocomotionClips.Walk)))
            .AddStance(new Stance(Gaits(PersonalityClips.GracefulWalk), static animator => animator.GetBool(Parameters.IsFemale)))
            .On(nameof(Parameters.Idle), 0, null)
            .On(nameof(Parameters.Walk), 0, null)
            .On(nameof(Parameters.Run), 0, null)
            .On(nameof(Parameters.Greeting), clips[IdleClips.Greet])
            .On(nameof(Parameters.Watch), clips[IdleClips.Spectate])
            .On(nameof(Parameters.WatchWin), clips[IdleClips.Cheer])
            .On(nameof(Parameters.CollisionLeft), clips[ReactionClips.HitFromLeft])
            .On(nameof(Parameters.CollisionRight), clips[ReactionClips.HitFromRight])
            .On(nameof(Parameters.CollisionTop), clips[KnockedOver]);

        Motion Gaits(GaitClip walk) =>
            Motion.Gaits(clips[LocomotionClips.Idle], clips[walk], clips[LocomotionClips.Jog], clips[LocomotionClips.Run]);
    }
}
