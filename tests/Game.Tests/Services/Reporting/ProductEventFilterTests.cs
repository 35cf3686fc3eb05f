using Skyline.Configuration;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Services.Reporting;
using Skyline.Storage;
using Skyline.TestSupport;

namespace Skyline.Tests.Services.Reporting;

public sealed class ProductEventFilterTests : GameTest
{
    [Theory]
    [InlineData("br", 1, "SkillUsed", true)]
    [InlineData("BR", 1, "skillused", false)]
    [InlineData("BR", 1, "ButtonPressed", false)]
    [InlineData("IN", 1, "ButtonPressed", true)]
    [InlineData("US", 2, "ButtonPressed", true)]
    [InlineData("US", 2, "SkillUsed", false)]
    public void Each_tier_drops_its_own_events_for_its_countries_and_samples(string country, int sample, string name, bool isExcluded)
    {
        var config = new ProductEventFilterConfig
        {
            Tier2 = new() { ExcludeCountries = ["BR"], ExcludedAnalyticEvents = [new("SkillUsed")] },
            Tier3 = new() { ExcludeCountries = ["IN"], ExcludeUserSamples = [new(2)], ExcludedAnalyticEvents = [new("ButtonPressed")] },
        };
        var samples = new UserSampleService(Game.Preferences);
        samples.Set(new UserSampleId(sample));
        var filter = new ProductEventFilter(
            Dummy.Of<IConfigProviderService>((nameof(IConfigProviderService.Get), config)),
            Dummy.Of<IDeviceSettingsProvider>((nameof(IDeviceSettingsProvider.GetDeviceLocaleCountryCode), country)), samples);
        Assert.Equal(isExcluded, filter.IsExcluded(name));
    }

    [Fact]
    public void An_installations_sample_is_drawn_once()
    {
        var samples = Enumerable.Range(0, 20).Select(_ => (int)new UserSampleService(Game.Preferences).Get());
        Assert.InRange(Assert.Single(samples.Distinct()), 1, 4);
    }
}
