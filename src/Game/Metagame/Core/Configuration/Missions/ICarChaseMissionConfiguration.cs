using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Missions;

/// <summary>Reads how a fleeing car is caught; what is set changes the current document for the rest of the run.</summary>
public interface ICarChaseMissionConfiguration
{
    /// <summary>The radius of the car's web handle.</summary>
    float DefaultCarTargetColliderSize { get; set; }

    /// <summary>How far the search for the car reaches.</summary>
    float MissionCarSearchDistance { get; set; }

    float GetWebHandleSizeForCharacter(UnitId unitId);
}
