using Newtonsoft.Json.Linq;
using Skyline.Configuration;
using Skyline.Content.Configuration;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Configuration.Validation;

namespace Skyline.Tests.Metagame.Core.Configuration;

public class GameConfigCheckTests
{
    [Theory]
    [InlineData("GameFeatures", null, "GameFeatures is missing")]
    [InlineData("CharacterSet[0].DefaultSkin", null, "CharacterSet[Velkar].DefaultSkin is missing")]
    [InlineData("CharacterSet[0].DefaultSkin", "'gold'", "CharacterSet[Velkar].DefaultSkin names no CharacterSkin: 'gold'")]
    [InlineData("CharacterSet[0].DefaultSkills[1]", "'Fly'", "CharacterSet[Velkar].DefaultSkills[1] names no Skill: 'Fly'")]
    [InlineData("CharacterSet[0].DefaultSkills", "[]", "CharacterSet[Velkar].DefaultSkills is empty")]
    [InlineData("CharacterSet[0].Levels[2].Level", "7", "CharacterSet[Velkar].Levels must be numbered from 0 without gaps, not 0, 1, 7, 3")]
    [InlineData("GadgetSet", "[]", "GadgetSkillSet[Velkar_Gadget_WebShot_Shot].GadgetId names no Gadget: 'VelkarGadgetWebShot'")]
    [InlineData("CharacterSet[1].Id", "'Velkar'", "CharacterSet[Velkar].Id is there twice")]
    [InlineData("StartGameContentPackId", "'Begin'", "StartGameContentPackId names no ContentPack: 'Begin'")]
    [InlineData(
        "ContentPackSet[0].DropSet[0].ContentDrop[0].Content.CharacterId", "'Nobody'",
        "Content.CharacterId names no Character: 'Nobody'")]
    [InlineData(
        "ContentPackSet[1].DropCountSet[0].Count", "3",
        "ContentPackSet[StreetChest] may draw 3 kinds of content, but its DropSet[Common] has 2")]
    [InlineData("EnemySet[1].Units[0]", "'Chinatown_Melee'", "EnemySet has 'Chinatown_Melee' twice")]
    [InlineData("EnemySet[0].StatSet[0].CampaignLevel", "2", "StatSet has nothing for the first campaign level")]
    [InlineData(
        "DistrictProgressionSet[0].Levels[1].ExperienceRequired", "50",
        "DistrictProgressionSet[Business].Levels.ExperienceRequired must rise, not be 400, 50, 1800, 2800, 4000, 5400, 7000, "
        + "8800, 10800, 13000")]
    [InlineData(
        "DistrictProgressionSet[1].UnitStandConfig.UnitStandVisualConfig", "[]",
        "DistrictProgressionSet[Chinatown].Levels[3] highlights a hero without a stand")]
    [InlineData("DistrictProgressionSet[0].DistrictId", "'Chinatown'", "DistrictProgressionSet needs one entry for Business")]
    [InlineData("CharacterUnlockSequenceSet.DefaultSequenceId", "'Other'", "DefaultSequenceId names no sequence: 'Other'")]
    [InlineData("DynamicReward.BossCaseDropChance", "[1]", "DynamicReward.BossCaseDropChance needs 2 weights above 0")]
    public void A_fault_is_named_with_its_place(string path, string? value, string fault)
    {
        var document = GameConfigDocument.Merge();
        var damaged = document.SelectToken(path, errorWhenNoMatch: true)!;
        if (value is null)
        {
            damaged.Parent!.Remove();
        }
        else
        {
            damaged.Replace(JToken.Parse(value));
        }

        var faults = GameConfigCheck.FindFaults(Json.Read<GameConfig>(document.ToString()));

        Assert.Contains(faults, found => found.Contains(fault));
    }

    [Fact]
    public void A_patch_may_not_remove_a_district_of_the_city()
    {
        var patch = JsonTransform.Parse("""{"@remove":["DistrictSet[1]","DistrictProgressionSet[1]"]}""");
        var patched = Json.Read<GameConfig>(patch.Apply(GameConfigDocument.Merge().ToString()));

        Assert.Contains("DistrictSet lacks Chinatown", GameConfigCheck.FindFaults(patched));
    }
}
