using System.Numerics;
using Skyline.Engine.Numerics;
using Skyline.Presentation.Animation;

namespace Skyline.Skills.Framework.States;

/// <summary>A jump along a clip to a place.</summary>
public sealed record JumpAnimationSettings
{
    public AnimatorTriggerInfo Trigger { get; init; } = new();

    public Vector3 Position { get; init; }

    /// <summary>The unit is carried along x, y and z unless the axis is left out here.</summary>
    public (bool X, bool Y, bool Z) KeptAxes { get; init; }

    public Curve HeightCurve { get; init; } = new();

    public Curve DistanceCurve { get; init; } = new();
}
