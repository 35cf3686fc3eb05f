using Skyline.Content.Missions.Side.Chains;

namespace Skyline.Content.Missions.Side;

/// <summary>All chains of side missions.</summary>
public static class SideRoster
{
    public static SideChainDefinition[] Create() =>
    [
        new LostBriefcase(),
        new SameCat(),
        new StageDouble(),
        new MissingCurrent(),
        new MothersErrands(),
        new StillHot(),
        new Getaways(),
        new Rematches(),
    ];
}
