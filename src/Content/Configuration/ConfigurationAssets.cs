using Skyline.App.Configuration;
using Skyline.App.Configuration.Assets;
using Skyline.App.Settings;
using Skyline.Content.City;
using Skyline.Content.Configuration.Pictures;
using Skyline.Content.Controls;
using Skyline.Content.Sounds;
using Skyline.Content.Windows;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Missions.Flow;
using Skyline.Services.Analytics;
using Skyline.Ui.Framework.Common.Items;

namespace Skyline.Content.Configuration;

/// <summary>Makes all configuration assets of one started game.</summary>
public static class ConfigurationAssets
{
    public static ConfigData Make() => Make(new SoundCatalogue());

    public static ConfigData Make(SoundCatalogue sounds) => new()
    {
        BuildSprites = GameWindows.StartPictures(),
        AttributionEventsConfig = new AttributionEventsConfig(),
        ResourcesViewSettings = MakeResourceIcons(new WindowIcons()),
        LevelsGenerator = MakeLevels(new SceneId(CityScene.Name)),
        MusicSettings = GameSounds.MainThemes(),
        SoundsDatabase = GameSounds.Database(sounds),
        GameConfig = GameConfigDocument.Read(),
        AssetDatabase = MakeAssets(new WindowIcons()),
        PlayerInputSettings = ControlTable.Make(),
    };

    private static LevelsGeneratorConfig MakeLevels(SceneId city) => new()
    {
        LevelsSet = [new CampaignMissionDatabase("Campaign", city)],
        SideMissions = new SideMissionDatabase { DefaultScene = city },
    };

    private static ResourcesViewSettings MakeResourceIcons(WindowIcons icons) => new()
    {
        DefaultIcon = icons.Burst,
        ResourceViewConfigs =
        [
            new(new ResourceContent(new Cash()), icons.Cash),
            new(new ResourceContent(new HeroToken()), icons.Star),
            new(new ResourceContent(new AdToken()), icons.Play),
        ],
    };

    private static AssetDatabase MakeAssets(WindowIcons icons) => new()
    {
        SpriteAssetSet = [.. SkillSigns.Make(), .. CityPictures.Make(icons), .. ProgressionPictures.Make(icons), .. HeroPortraits.Make()],
    };
}
