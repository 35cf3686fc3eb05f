using Skyline.Engine.Storage;
using Skyline.Storage;

namespace Skyline.Tests.Storage;

public class DeviceSettingsTests
{
    [Fact]
    public void An_installation_keeps_the_identity_of_its_first_start()
    {
        var preferences = new Preferences();

        var id = new DeviceSettingsProvider(preferences, new SystemLocale("C")).GetDeviceId();

        Assert.True(Guid.TryParseExact(id, "D", out _));
        Assert.Equal(id, new DeviceSettingsProvider(preferences, new SystemLocale("C")).GetDeviceId());
    }

    [Theory]
    [InlineData("de_AT.UTF-8", "de", "AT")]
    [InlineData("zh-Hans-CN", "zh", "CN")]
    [InlineData("fr@euro", "fr", "US")]
    [InlineData("C.UTF-8", "en", "US")]
    [InlineData("", "en", "US")]
    public void The_system_names_language_and_country(string name, string language, string country)
    {
        var device = new DeviceSettingsProvider(new Preferences(), new SystemLocale(name));

        Assert.Equal((language, country), (device.GetDeviceLocaleLanguageCode(), device.GetDeviceLocaleCountryCode()));
    }

    [Fact]
    public void The_build_knows_its_number_and_commit()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (folder is not null && !Path.Exists(Path.Combine(folder.FullName, ".git")))
        {
            folder = folder.Parent;
        }

        Assert.SkipWhen(folder is null, "Code that was downloaded without its history has no commit.");
        var build = new AppBuildInfoProvider();

        Assert.Matches("^[0-9]+$", build.GetBuildNumber());
        Assert.Matches("^[0-9a-f]{40}$", build.GetCommitHash());
        Assert.EndsWith(build.GetCommitHash(), AppVersion.WithCommit);
    }
}
