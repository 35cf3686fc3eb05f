/*
 * Fixes the equality and conversion rules of the identifier classes, above all for null, where the
 * operators and Equals give different answers. Code that swaps one for the other can change
 * behaviour.
 */
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Tests.Metagame.Core;

public class IdentifierTests
{
    [Fact]
    public void Identifiers_are_compared_by_their_text_within_one_class()
    {
        var hero = new CharacterId("Velkar");

        Assert.True(hero == new CharacterId("Velkar"));
        Assert.Contains(new CharacterId("Velkar"), new HashSet<CharacterId> { hero });
        Assert.True(hero != new CharacterId("velkar"));
        // The cast selects Equals(object), which compares the class as well as the text.
        Assert.False(hero.Equals((object)new SkillId("Velkar")));
        Assert.Equal("Velkar", $"{hero}");
    }

    [Fact]
    public void A_missing_identifier_counts_as_one_without_text()
    {
        CharacterId? missing = null;

        // The operator treats a null reference and an identifier with null text as equal, yet
        // Equals is false for two identifiers with null text.
        Assert.True(missing == new CharacterId(null));
        Assert.True(missing != new CharacterId());
        Assert.False(new CharacterId(null).Equals(new CharacterId(null)));
        Assert.Null((string?)missing);
        // Null passes through two conversions, to another identifier class and then to string,
        // without throwing.
        Assert.Null((string?)(SpriteAssetId)(GadgetId?)null);
    }

    [Fact]
    public void A_missing_user_sample_counts_as_zero_only_where_numbers_are_read()
    {
        UserSampleId? missing = null;

        // Equals and the cast to int take a missing id as 0; the operator keeps the two apart.
        Assert.True(new UserSampleId(0).Equals(missing));
        Assert.False(new UserSampleId(0) == missing);
        Assert.Equal(0, (int)missing);
        Assert.Equal("7", new UserSampleId(7).ToString());
    }

    [Fact]
    public void Recorded_events_keep_the_texts_of_older_saved_games()
    {
        // The stored text differs from the member's name. Aligning them would stop events in
        // existing saves from being recognised.
        Assert.Equal("StartProgressionTutorial", (string)TutorialEventId.StartBusinessProgressionTutorial);
        Assert.Equal("AfterLevel_Encounter", (string)InterstitialPlacementName.AfterEncounter);
    }
}
