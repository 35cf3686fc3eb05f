using System.Numerics;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Timeline;

/// <summary>Moves the bound scene object through keys that are given in the space of the director's object.</summary>
public sealed class TransformTrack : Track
{
    /// <summary>At least one, sorted by time. Two of the same time make a cut.</summary>
    public List<TransformKey> Keys { get; init; } = [];

    public (Vector3 Position, Vector3 Angles) Sample(float time)
    {
        var next = 0;
        while (next < Keys.Count && Keys[next].Time <= time)
        {
            next++;
        }

        var (from, to) = (Keys[Math.Max(next - 1, 0)], Keys[Math.Min(next, Keys.Count - 1)]);
        var t = to.Time > from.Time ? ((Easing)to.Ease).Evaluate((time - from.Time) / (to.Time - from.Time)) : 1f;
        return (Vector3.Lerp(from.Position, to.Position, t) + Maths.Up * (to.Arc * 4f * t * (1f - t)),
            Vector3.Lerp(from.Angles, to.Angles, t));
    }

    protected internal override void Evaluate(TimelineDirector director)
    {
        var (position, angles) = Sample(director.Time);
        (Binding as SceneObject)?.SetPositionAndRotation(director.Object.ToWorld(position), director.Object.Rotation * Maths.Euler(angles));
    }
}
