using Skyline.Engine.Core.Injection;

namespace Skyline.Missions.Flow.Side.Database;

/// <summary>Reads the <see cref="SideMissionsConfig"/>.</summary>
public interface ISideMissionsConfiguration
{
    /// <inheritdoc cref="SideMissionsConfig.SideMissionReachDistance"/>
    float SideMissionReachDistance { get; }

    /// <summary>Whether the campaign may make way for side missions.</summary>
    bool IsSideMissionsAvailable(Container container);
}
