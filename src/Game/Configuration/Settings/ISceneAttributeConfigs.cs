using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Configuration.Settings;

/// <summary>The attributes that a scene gives to all its units.</summary>
public interface ISceneAttributeConfigs
{
    SceneAttributeConfig? GetSceneAttributeConfigBySceneId(SceneId sceneId);
}
