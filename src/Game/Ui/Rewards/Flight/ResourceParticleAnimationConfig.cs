using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;

namespace Skyline.Ui.Rewards.Flight;

/// <summary>The path of one icon: stage 1 scatters it, stage 2 flies it to the target.</summary>
public sealed class ResourceParticleAnimationConfig
{
    public required float Stage1Duration { get; init; }

    public required Vector3 TargetStage1 { get; init; }

    public required Curve Stage1Movement { get; init; }

    public required float Stage2Duration { get; init; }

    public required Curve Stage2Movement { get; init; }

    /// <summary>The sideways swing over the flight, as a fraction of its range.</summary>
    public required Curve TargetMovement { get; init; }

    /// <summary>The scale at the start and at the end of the flight.</summary>
    public required Vector2 Stage2Scale { get; init; }

    public required Element FinalPoint { get; init; }

    public required float Stage2TargetMoveRange { get; init; }
}
