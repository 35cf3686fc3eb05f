using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Timeline;

/// <summary>Drives one number by a curve over the timeline's seconds.</summary>
public sealed class CurveTrack(Curve curve, Action<float> apply) : Track
{
    protected internal override void Evaluate(TimelineDirector director) => apply(curve.Evaluate(director.Time));
}
