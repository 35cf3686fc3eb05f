using Skyline.Configuration;
using Skyline.Configuration.Remote;
using Skyline.Content.Configuration;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Json;
using Skyline.Storage;
using Skyline.Tests.Metagame.Core;
using Skyline.TestSupport;

namespace Skyline.Tests.Configuration;

public sealed class GameConfigProviderTests : IDisposable
{
    private readonly GameConfig _shipped = GameConfigDocument.Read();
    private readonly LogLines _log = [];

    public void Dispose() => _log.Dispose();

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("{}")]
    [InlineData("{ /* nothing yet */ }")]
    public void Without_a_transform_the_shipped_configuration_serves(string? transform)
    {
        var provider = Provider(new RemoteValues(transform));

        Assert.Same(_shipped, provider.Get());
        Assert.False(provider.IsRemoteVersion);
    }

    [Fact]
    public void A_version_alone_replaces_the_version_text()
    {
        var provider = Provider(new RemoteValues("""{ "Version": "2030-01-01T00:00:00Z" }"""));

        Assert.Equal("2030-01-01T00:00:00Z", provider.GetVersion());
        Assert.Same(_shipped, provider.Get());
        Assert.True(provider.IsRemoteVersion);
    }

    [Fact]
    public void A_full_transform_makes_a_new_configuration_once_a_run()
    {
        var remote = new RemoteValues("""{ "Version": "B", "GameSettings": { "LastPunchTime": 7 } }""");
        var provider = Provider(remote);

        Assert.False(provider.IsRemoteVersion);
        Assert.Equal(7, provider.Get().GameSettings.LastPunchTime);
        Assert.Equal(_shipped.GameSettings.SlowMotionDuration, provider.Get().GameSettings.SlowMotionDuration);
        Assert.Same(provider.Get(), provider.Get());
        Assert.Equal(1, remote.Reads);
        Assert.Equal(("B", true), (provider.GetVersion(), provider.IsRemoteVersion));
        Assert.NotEqual(7, _shipped.GameSettings.LastPunchTime);
    }

    [Theory]
    [InlineData("nonsense")]
    [InlineData("null")]
    [InlineData("[]")]
    [InlineData("""{ "GameSettings": { "LastPunchTime": """)]
    [InlineData("""{ "Version": "B" } trailing""")]
    [InlineData("""{ "GameSettings": 5 }""")]
    [InlineData("""{ "GameSettings": { "LastPunchTime": "soon" } }""")]
    [InlineData("""{ "CharacterSet": [] }""")]
    [InlineData("""{ "CharacterSet": [null] }""")]
    [InlineData("""{ "StartGameContentPackId": "Unknown" }""")]
    [InlineData("""{ "@remove": ["$.GameFeatures"] }""")]
    [InlineData("""{ "@remove": ["$.Nowhere"] }""")]
    [InlineData("""{ "@remove": "$.GameFeatures" }""")]
    [InlineData("""{ "@replace": { "$": 5 } }""")]
    [InlineData("""{ "@merge": { "$[?(": {} } }""")]
    [InlineData("""{ "@add": { "$.ChestSet": { "$type": "System.Diagnostics.Process" } } }""")]
    [InlineData("""{ "OfferSet": [{ "Id": "x", "ContentPackId": "Start", "Price": { "$type": "System.IO.FileInfo" } }] }""")]
    public void A_broken_transform_is_logged_and_changes_nothing(string transform)
    {
        var provider = Provider(new RemoteValues(transform));

        Assert.Equal(Json.Write(GameConfigDocument.Read()), Json.Write(provider.Get()));
        Assert.False(provider.IsRemoteVersion);
        Assert.Contains(_log, line => line.StartsWith("Error: An error has occurred while "));
    }

    [Fact]
    public void A_transform_nested_too_deeply_changes_nothing()
    {
        var provider = Provider(new RemoteValues(string.Concat(Enumerable.Repeat("""{"a":""", 100_000))));

        Assert.Same(_shipped, provider.Get());
    }

    [Fact]
    public void Keys_in_a_broken_transform_stay_out_of_the_log()
    {
        Provider(new RemoteValues("""{ "Ad": { "MediationAd": { "SdkKey": "secret" } }, """)).Get();

        Assert.NotEmpty(_log);
        Assert.DoesNotContain(_log, line => line.Contains("secret"));
    }

    [Fact]
    public void Reading_before_the_remote_values_are_there_is_logged()
    {
        Provider(new RemoteValues { IsLoadingFinished = false }).Get();

        Assert.Contains(_log, line => line.StartsWith("Error: The game configuration is read before the remote data is loaded"));
    }

    [Fact]
    public void Without_the_remote_service_the_shipped_configuration_serves() =>
        Assert.Same(_shipped, Provider(new RemoteValues("""{ "Version": "B" }""") { IsInitialized = false }).Get());

    private GameConfigProvider Provider(IRemoteDataService remote) => new(
        new ConfigProviderService([new(typeof(GameConfig), _shipped)]),
        new GameConfigModifier(new JsonSerializer(new DefaultSerializerSettings()), remote));
}
