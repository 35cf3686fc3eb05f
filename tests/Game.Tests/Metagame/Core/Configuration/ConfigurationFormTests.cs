using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Configuration.Progressions;

namespace Skyline.Tests.Metagame.Core.Configuration;

public class ConfigurationFormTests
{
    public static readonly TheoryData<object, string> Sections = new()
    {
        {
            new GameSettingsConfig { JoystickPosition = new Vector2(1, 2) },
            """
            {"SlowMotionDuration":0.0,"ShowInterstitialsOnLevel":0,"ShowBannerOnLevel":0,
            "NextStageTriggerDistance":0.0,"ShowInterstitialsBeforeLevelCompletion":false,
            "ShowInterstitialsWithoutPostBattleScreen":false,"LoyalPassConversionLevel":0,"JoystickPosition":{"x":1.0,"y":2.0},
            "LastPunchTime":5.0,"FirstCampaignLevel":1,"IsEnemyOutlined":false}
            """
        },
        {
            new DistrictConfig
            {
                Id = new("Pier"), LocalizedNameKey = new("n"), ActiveIconId = new("a"), DisableIconId = new("d"),
                GlowIconId = new("g"), FontColor = new Color(1, 0.5f, 0),
            },
            """
            {"Id":"Pier","CampaignLevelRequiredForUnlock":0,"FontColor":{"r":1.0,"g":0.5,"b":0.0,"a":1.0},
            "LocalizedNameKey":"n","ActiveIconId":"a","DisableIconId":"d","GlowIconId":"g"}
            """
        },
        {
            new ProgressionUnitStandVisualConfig
            {
                Level = 3, CameraOffset = new Vector3(1, 2, 3), PlayerRotation = new Quaternion(0, 1, 0, 0),
            },
            """{"Level":3,"CameraOffset":{"x":1.0,"y":2.0,"z":3.0},"PlayerRotation":{"x":0.0,"y":1.0,"z":0.0,"w":0.0},"CameraFOV":0.0}"""
        },
        {
            new CharacterSkinUnlockerSetConfig
            {
                Items =
                [
                    new CharacterSkinGoalUnlockerConfig
                    {
                        CharacterSkinId = new("red"), GoalIconId = new("i"), GoalLocalizedDescriptionKey = new("k"),
                        Goal = new OpenLootBoxGoalConfig { DistrictId = new("Pier"), Target = 4 },
                    },
                ],
            },
            """
            {"Items":[{"$type":"CharacterSkinGoalUnlockerConfig","GoalIconId":"i","GoalLocalizedDescriptionKey":"k",
            "Goal":{"$type":"OpenLootBoxGoalConfig","LootBoxType":0,"DistrictId":"Pier","Target":4},"CharacterSkinId":"red"}]}
            """
        },
        {
            new ChestSetConfig { new ChestConfig { Id = new("Street"), ContentPackId = new("Pack") } },
            """[{"Id":"Street","ContentPackId":"Pack"}]"""
        },
        {
            new DailyRewardsConfig { RefreshTimerAtUtc = TimeSpan.FromHours(3), RewardSets = [] },
            """{"RefreshTimerAtUtc":"03:00:00","RewardSets":[]}"""
        },
        {
            new SquadConfig { MembersAmountLimit = 3, AvailableToInterruptFamilies = ["Attack"] },
            """{"MembersAmountLimit":3,"AttackPowerIncomeScale":0.0,"AvailableToInterruptFamilies":["Attack"]}"""
        },
    };

    [Theory]
    [MemberData(nameof(Sections), DisableDiscoveryEnumeration = true)]
    public void Sections_are_written_in_the_order_of_their_members_and_read_back(object section, string lines)
    {
        var text = lines.ReplaceLineEndings("");
        Assert.Equal(text, Json.Write(section));
        Assert.Equal(text, Json.Write(Json.Read(text, section.GetType())));
    }
}
