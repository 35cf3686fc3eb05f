using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Units.Attributes;

namespace Skyline.Configuration.Settings;

/// <summary>Conditions under which the player counts as free roaming, so that encounters may start.</summary>
public sealed class FreePlayStatusConfig
{
    /// <summary>Any of these attributes on the player ends free play.</summary>
    public UnitAttribute[] NotFreePlayUnitAttributes { get; set; } = [];

    public List<SceneId> FreePlayScenes { get; set; } = [];

    public List<MissionType> NotFreePlayCampaignMissionTypes { get; set; } = [];

    /// <summary>Screens that end free play, by name.</summary>
    public List<string> NotFreePlayViews { get; set; } = [];
}
