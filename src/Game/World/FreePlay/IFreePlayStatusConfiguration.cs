/*
 * Supplies the lists by which FreePlayStatusProvider decides on free play.
 */
using Skyline.Configuration.Settings;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Units.Attributes;

namespace Skyline.World.FreePlay;

/// <summary>Reads the <see cref="FreePlayStatusConfig"/>.</summary>
public interface IFreePlayStatusConfiguration
{
    IReadOnlyList<UnitAttribute> NotFreePlayUnitAttributes { get; }

    /// <summary>
    /// The only list that permits: a scene missing from it has no free play. The other lists each
    /// name what prevents it.
    /// </summary>
    IReadOnlyList<SceneId> FreePlayScenes { get; }

    IReadOnlyList<MissionType> NotFreePlayCampaignMissionTypes { get; }

    IReadOnlyList<string> NotFreePlayViews { get; }
}
