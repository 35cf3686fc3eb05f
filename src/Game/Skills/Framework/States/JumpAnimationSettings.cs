using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;

namespace Skyline.Skills.Framework.States;

/// <summary>A jump along a clip to a position.</summary>
public sealed record JumpAnimationSettings
{
    public AnimatorTriggerInfo Trigger { get; init; } = new();

    public Vector3 Position { get; init; }

    /// <summary>The unit is carried along each axis that is 0 here; any other number leaves the axis alone.</summary>
    public (int X, int Y, int Z) EnabledAxis { get; init; }

    public Curve HeightCurve { get; init; } = new();

    public Curve DistanceCurve { get; init; } = new();
}
