using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Missions;

/// <summary>How a fleeing car is caught by web; metres.</summary>
public sealed class CarChaseMissionConfig
{
    /// <summary>How far the search for the car reaches.</summary>
    public float MissionCarSearchDistance { get; set; } = 40f;

    /// <summary>The radius of the car's web handle.</summary>
    public float DefaultCarColliderSize { get; set; } = 5f;

    public List<WebHandleSizeForCharacter> OverrideWebHandleSizeForCharacter { get; set; } = [];

    /// <summary>The radius of the web handle for one hero.</summary>
    public sealed class WebHandleSizeForCharacter
    {
        public required CharacterId CharacterId { get; set; }

        public float Size { get; set; }
    }
}
