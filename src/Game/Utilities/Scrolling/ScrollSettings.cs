namespace Skyline.Utilities.Scrolling;

/// <summary>How a snapping list moves. Distances are in canvas units.</summary>
public sealed record ScrollSettings
{
    public AligmentType Aligment { get; init; } = AligmentType.Vertical;

    /// <summary>Between the centres of neighbouring elements.</summary>
    public required float ElementDistance { get; init; }

    /// <summary>Settling speed: the share of the way per second with <see cref="Lerp"/>, else units per second.</summary>
    public required float ScrollSpeed { get; init; }

    /// <summary>At 60 the list follows the pointer exactly.</summary>
    public float SwipeSpeed { get; init; } = 60f;

    /// <summary>A move to a chosen element has arrived this near to it.</summary>
    public float MinDistanceForMoveToElement { get; init; } = 5f;

    /// <summary>Settles by interpolation instead of at constant speed.</summary>
    public bool Lerp { get; init; }

    /// <summary>Keeps moving after release.</summary>
    public bool Inertia { get; init; }

    /// <summary>Speed lost per step while coasting.</summary>
    public float InertiaFactor { get; init; }

    /// <summary>The greatest coasting speed, per step.</summary>
    public float InertiaLimit { get; init; }

    /// <summary>Coasting stops this fraction of the element distance beyond the ends.</summary>
    public float BorderStopper { get; init; } = 0.5f;

    /// <summary>Settles on any element, not only on the first and the last.</summary>
    public bool EnableCenterSelected { get; init; }
}

/// <summary>The axis along which a list scrolls.</summary>
public enum AligmentType
{
    Horizontal = 0,
    Vertical = 1,
}
