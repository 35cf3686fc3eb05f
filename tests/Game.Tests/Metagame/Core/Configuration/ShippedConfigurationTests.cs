using Newtonsoft.Json.Linq;
using Skyline.Content.Configuration;
using Skyline.Content.Phrases;
using Skyline.Metagame.Core.Configuration.Validation;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Tests.Metagame.Core.Configuration;

public class ShippedConfigurationTests
{
    [Fact]
    public void The_shipped_configuration_has_no_faults() =>
        Assert.Empty(GameConfigCheck.FindFaults(GameConfigDocument.Read()));

    [Fact]
    public void Its_files_hold_every_member_and_none_that_the_game_does_not_know()
    {
        var authored = GameConfigDocument.Join();

        var written = JObject.Parse(Json.Write(GameConfigDocument.Read()));

        Assert.Equal(Members(written), Members(authored));
    }

    [Fact]
    public void Every_picture_and_phrase_that_it_names_is_there()
    {
        var data = ConfigurationAssets.Make();
        data.AssetDatabase.Initialize();
        var phrases = PhraseBook.Load();

        var pictures = GameConfigCheck.FindReferences<SpriteAssetId>(data.GameConfig)
            .Where(picture => !data.AssetDatabase.TryGetSprite(new(picture.Id), out _));
        var texts = GameConfigDocument.Join().Descendants().OfType<JProperty>()
            .Where(text => text.Name.Contains("Localized") && phrases.GetFrase((string?)text.Value) is null);

        Assert.Empty(pictures);
        Assert.Empty(texts);
    }

    private static IEnumerable<string> Members(JObject document) =>
        document.Descendants().OfType<JValue>().Select(value => $"{value.Path} = {value}").Order(StringComparer.Ordinal);
}
