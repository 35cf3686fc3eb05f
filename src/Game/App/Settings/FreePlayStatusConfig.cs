using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Units.Attributes;

namespace Skyline.App.Settings;

/// <summary>When the player counts as roaming freely, so that an encounter may come his way.</summary>
public sealed class FreePlayStatusConfig
{
    /// <summary>Any of these on the player ends it.</summary>
    public UnitAttribute[] NotFreePlayUnitAttributes { get; set; } = [];

    public List<SceneId> FreePlayScenes { get; set; } = [];

    public List<MissionType> NotFreePlayCampaignMissionTypes { get; set; } = [];

    /// <summary>The names of screens.</summary>
    public List<string> NotFreePlayViews { get; set; } = [];
}
