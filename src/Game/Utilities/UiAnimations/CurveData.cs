using Skyline.Engine.Core.Numerics;

namespace Skyline.Utilities.UiAnimations;

/// <summary>A curve that a looping animation samples by time or by fraction.</summary>
/// <param name="LoopLength">In seconds.</param>
public sealed record CurveData(Curve Curve, bool LoopCurve, float LoopLength)
{
    public float GetValue(float time) => Curve.Evaluate(LoopCurve && time > LoopLength ? time % LoopLength : time);

    /// <summary>The value at a fraction of the loop.</summary>
    public float GetDltValue(float dlt) => GetValue(LoopLength * dlt);
}

/// <summary>A list of animation curves.</summary>
public sealed record CurvesData(params IReadOnlyList<CurveData> Curves);
