/*
 * Finds a scene's attributes by a linear search: the first entry with the id wins, and an unlisted
 * scene gives null.
 */
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Configuration.Settings;

/// <inheritdoc cref="ISceneAttributeConfigs"/>
public sealed class SceneAttributeConfigs(params IReadOnlyList<SceneAttributeConfig> sceneAttributes) : ISceneAttributeConfigs
{
    public SceneAttributeConfig? GetSceneAttributeConfigBySceneId(SceneId sceneId) =>
        sceneAttributes.FirstOrDefault(config => config.SceneId == sceneId);
}
