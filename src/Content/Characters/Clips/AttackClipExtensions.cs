using Skyline.Engine.Animation.Authoring;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Characters.Clips;

/// <summary>Variations of attack clips.</summary>
public static class AttackClipExtensions
{
    public static float HitTime(this KeyframeClip clip) => clip.Events.First(static e => e.Name == AnimatorEventsConfig.CHECK_FOR_HIT).Time;

    /// <summary>Adds root motion up to the hit: the attacker follows a victim who staggers back a little farther with every hit.</summary>
    public static KeyframeClip WithStep(this KeyframeClip clip, float metres)
    {
        var atHit = clip.Keys.MinBy(key => MathF.Abs(key.Time - clip.HitTime()))!;
        return clip with { Keys = [.. clip.Keys.Select(key => key.Time >= atHit.Time ? key.Advanced(metres) : key)] };
    }

    /// <summary>The same pose farther ahead. Planted feet are in clip space: left where they are, they would trail behind the body.</summary>
    public static PoseKey Advanced(this PoseKey key, float metres)
    {
        var step = Maths.Forward * metres;
        return key with { Travel = step, LeftLeg = Stepped(key.LeftLeg), RightLeg = Stepped(key.RightLeg) };

        Leg? Stepped(Leg? leg) => leg is { } foot ? foot with { Step = foot.Step + step } : null;
    }
}
