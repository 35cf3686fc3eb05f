/*
 * Builds a reward stand from the template behind an asset id and applies its visual settings
 * before returning it; the model, texture and position are left to the caller.
 */
using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Presentation.Stands;

/// <inheritdoc cref="IProgressionRewardUnitStandFactory"/>
public sealed class ProgressionRewardUnitStandFactory(Container container, IAssetDatabase assetDatabase)
    : IProgressionRewardUnitStandFactory
{
    public IProgressionRewardUnitStand Spawn(GameObjectAssetId assetId, IProgressionUnitStandVisualInfo unitStandVisualInfo)
    {
        // The cast gives null for an asset that is no template of a reward stand, which ends in
        // the exception.
        var template = assetDatabase.GetGameObject(assetId) as ITemplate<IProgressionRewardUnitStand>
            ?? throw new ConfigurationException($"The template {assetId} is no reward stand.");
        var stand = container.InstantiateTemplate(template);
        stand.SetData(unitStandVisualInfo);
        return stand;
    }
}
