namespace Skyline.World.Streaming.Objects;

/// <summary>Where a streamed object is in its life.</summary>
public enum DynamicObjectState
{
    Disabled = 0,

    /// <summary>Has been outside the active area long enough to be retired.</summary>
    ReadyToDisable = 1,
    AwayOfActiveArea = 2,

    /// <summary>Only reported, on the way to <see cref="AwayOfActiveArea"/>.</summary>
    LeaveActiveArea = 3,
    InActiveArea = 4,
}
