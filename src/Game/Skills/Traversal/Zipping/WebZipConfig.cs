using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Webs;

namespace Skyline.Skills.Traversal.Zipping;

/// <summary>How one kind of zip flies.</summary>
public sealed record WebZipConfig
{
    /// <summary>The strands are shot before the flight, which waits for <see cref="WebShootAniamtion"/>, if any.</summary>
    public bool HasShootAnimation { get; init; }

    /// <summary>Its event "spawnWeb" shoots the strands.</summary>
    public AnimatorTriggerInfo? WebShootAniamtion { get; init; }

    /// <summary>Played while the flight already runs.</summary>
    public AnimatorTriggerInfo? JumpAniamtion { get; init; }

    /// <summary>From the progress of the acceleration to the share of the speed.</summary>
    public Curve AccelerationPattern { get; init; } = Curve.Constant(1f);

    public float AccelerationDuration { get; init; }

    /// <summary>The least speed, in metres a second.</summary>
    public float FlySpeed { get; init; }

    /// <summary>Without it, the fly style shows the flight.</summary>
    public AnimatorTriggerInfo? FlyAniamtion { get; init; }

    public string FlyStyle { get; init; } = "WebZip";

    public int FlyStyleId { get; init; }

    /// <summary>From the progress of the landing to the share of the way.</summary>
    public Curve LandingPattern { get; init; } = Curve.Linear((0f, 0f), (1f, 1f));

    public float LandTimeScale { get; init; } = 1f;

    /// <summary>How far from the target the landing begins.</summary>
    public float CompleteFlyDistance { get; init; }

    /// <summary>Null uses the default strands.</summary>
    public IMathWebData? SpawnWebData { get; init; }

    /// <inheritdoc cref="SpawnWebData"/>
    public IMathWebData? DestroyWebData { get; init; }
}
