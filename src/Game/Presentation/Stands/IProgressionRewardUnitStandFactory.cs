using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Presentation.Stands;

/// <summary>Creates the stands of hero rewards; the caller kills them.</summary>
public interface IProgressionRewardUnitStandFactory
{
    IProgressionRewardUnitStand Spawn(GameObjectAssetId assetId, IProgressionUnitStandVisualInfo unitStandVisualInfo);
}
