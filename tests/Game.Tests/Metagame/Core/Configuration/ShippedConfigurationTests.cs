using Newtonsoft.Json.Linq;
using Skyline.Content.Configuration;
using Skyline.Metagame.Core.Configuration.Validation;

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

    private static IEnumerable<string> Members(JObject document) =>
        document.Descendants().OfType<JValue>().Select(value => $"{value.Path} = {value}").Order(StringComparer.Ordinal);
}
