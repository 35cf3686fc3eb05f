using System.Numerics;
using Skyline.Metagame.Core.Configuration.Advertising;
using Skyline.Metagame.Core.Configuration.Features;

namespace Skyline.Tests.Metagame.Core.Configuration;

public class FeaturesTests
{
    [Fact]
    public void Views_answer_from_the_current_document_and_write_into_it()
    {
        var provider = new Configured(
            """
            {
              "GameFeatures": {
                "RewardSkillsPriceRange": { "x": 100, "y": 250 },
                "UiInputAnalytic": { "IsEnabled": true, "ButtonNames": ["Jump"] },
                "PlayerSkillsAnalytic": { "SkillKeys": [] }
              },
              "GameSettings": { "JoystickPosition": { "x": 120, "y": 80 } }
            }
            """);
        var features = new GameFeaturesConfiguration(provider);
        var settings = new GameSettingsConfiguration(provider);

        Assert.Equal(new Vector2(100, 250), features.RewardSkillsPriceRange);
        Assert.True(features.CollectUiInputAnalytic);
        Assert.Equal(["Jump"], features.UiInputAnalyticButtonNames);
        Assert.False(features.CollectPlayerSkillsAnalytic);
        Assert.Equal(new Vector2(120, 80), settings.JoystickPosition);
        Assert.Equal(0, settings.FirstCampaignLevel);

        features.IsStaticJoystickEnabled = true;
        settings.JoystickPosition = new Vector2(1, 2);

        Assert.True(new GameFeaturesConfiguration(provider).IsStaticJoystickEnabled);
        Assert.Equal(new Vector2(1, 2), new GameSettingsConfiguration(provider).JoystickPosition);
    }

    [Fact]
    public void Interstitials_load_from_the_first_level_at_which_any_mission_may_show_one()
    {
        var ads = new AdConfiguration(new Configured(
            """
            {
              "Ad": { "DisableInterstitialPlacements": ["Again"] },
              "GameSettings": { "ShowInterstitialsOnLevel": 5 },
              "EncounterMissionConfig": { "ShowInterstitialFromCampaignLevel": 3 },
              "SideMissionMetaConfig": { "ShowInterstitialFromCampaignLevel": 8 }
            }
            """));

        Assert.Equal(3, ads.LoadInterstitialFromCampaignLevel);
        Assert.True(ads.IsInterstitialDisabled(new("Again")));
        Assert.False(ads.IsInterstitialDisabled(new("AfterLevel")));
    }
}
