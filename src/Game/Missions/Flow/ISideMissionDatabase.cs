using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Missions.Flow;

/// <summary>The side missions of the city.</summary>
public interface ISideMissionDatabase
{
    /// <summary>The scene in which all of them are played.</summary>
    SceneId DefaultScene { get; }
}
