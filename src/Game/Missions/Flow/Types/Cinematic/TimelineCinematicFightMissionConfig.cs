namespace Skyline.Missions.Flow.Types.Cinematic;

/// <summary>A fight that starts with a cutscene and may end with another.</summary>
public sealed record TimelineCinematicFightMissionConfig : TimelineFightMissionConfig
{
    /// <summary>The waves wait for the end of the opening cutscene; otherwise they can act in it.</summary>
    public bool IsSequential { get; init; }
}
