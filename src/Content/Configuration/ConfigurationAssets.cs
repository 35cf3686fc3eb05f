using Skyline.App.Configuration;
using Skyline.App.Configuration.Assets;
using Skyline.Content.Configuration.Pictures;
using Skyline.Content.Controls;
using Skyline.Content.Windows;

namespace Skyline.Content.Configuration;

/// <summary>Makes all configuration assets of one started game.</summary>
public static class ConfigurationAssets
{
    public static ConfigData Make() => new()
    {
        GameConfig = GameConfigDocument.Read(),
        AssetDatabase = MakeAssets(new WindowIcons()),
        PlayerInputSettings = ControlTable.Make(),
    };

    private static AssetDatabase MakeAssets(WindowIcons icons) => new()
    {
        SpriteAssetSet = [.. SkillSigns.Make(), .. CityPictures.Make(icons), .. ProgressionPictures.Make(icons), .. HeroPortraits.Make()],
    };
}
