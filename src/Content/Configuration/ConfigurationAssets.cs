using Skyline.App.Configuration;
using Skyline.App.Configuration.Assets;

namespace Skyline.Content.Configuration;

/// <summary>Makes all configuration assets of one started game.</summary>
public static class ConfigurationAssets
{
    public static ConfigData Make() => new()
    {
        GameConfig = GameConfigDocument.Read(),
        AssetDatabase = new AssetDatabase(),
    };
}
