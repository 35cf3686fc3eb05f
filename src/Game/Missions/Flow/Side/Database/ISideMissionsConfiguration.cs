namespace Skyline.Missions.Flow.Side.Database;

/// <summary>Reads the <see cref="SideMissionsConfig"/>.</summary>
public interface ISideMissionsConfiguration
{
    /// <inheritdoc cref="SideMissionsConfig.SideMissionReachDistance"/>
    float SideMissionReachDistance { get; }
}
