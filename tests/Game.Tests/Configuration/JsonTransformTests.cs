using Skyline.Configuration;

namespace Skyline.Tests.Configuration;

public class JsonTransformTests
{
    private const string Document = """{"a":{"b":1,"c":2},"list":[{"Id":"x","n":1},{"Id":"y","n":2}]}""";

    [Theory]
    [InlineData("""{ "a": { "b": 5 } }""", """{"a":{"b":5,"c":2},"list":[{"Id":"x","n":1},{"Id":"y","n":2}]}""")]
    [InlineData("""{ "list": [7], "new": true }""", """{"a":{"b":1,"c":2},"list":[7],"new":true}""")]
    [InlineData(
        """{ "@merge": { "$.list[?(@.Id == 'y')]": { "n": 9, "m": 1 } } }""",
        """{"a":{"b":1,"c":2},"list":[{"Id":"x","n":1},{"Id":"y","n":9,"m":1}]}""")]
    [InlineData("""{ "@replace": { "$.list[*].n": 0 } }""", """{"a":{"b":1,"c":2},"list":[{"Id":"x","n":0},{"Id":"y","n":0}]}""")]
    [InlineData("""{ "@add": { "$.list": [3, 4] } }""", """{"a":{"b":1,"c":2},"list":[{"Id":"x","n":1},{"Id":"y","n":2},3,4]}""")]
    [InlineData("""{ "@remove": ["$.list[0]", "$.a.b"] }""", """{"a":{"c":2},"list":[{"Id":"y","n":2}]}""")]
    [InlineData("""{ "@remove": ["$.a"], "a": { "d": 1 } }""", """{"list":[{"Id":"x","n":1},{"Id":"y","n":2}],"a":{"d":1}}""")]
    public void Changes_are_made_in_their_order(string transform, string result) =>
        Assert.Equal(result, JsonTransform.Parse(transform).Apply(Document));

    [Fact]
    public void A_path_that_leads_nowhere_is_named()
    {
        var error = Assert.ThrowsAny<Exception>(() => JsonTransform.Parse("""{ "@remove": ["$.list[?(@.Id == 'z')]"] }""").Apply(Document));

        Assert.Contains("$.list[?(@.Id == 'z')]", error.Message);
    }
}
