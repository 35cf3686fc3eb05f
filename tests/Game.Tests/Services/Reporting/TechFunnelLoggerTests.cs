using System.Text.RegularExpressions;
using Skyline.Services.Reporting;
using Skyline.TestSupport;

namespace Skyline.Tests.Services.Reporting;

public sealed class TechFunnelLoggerTests : GameTest
{
    private readonly IAttributionSdk _sdk = Dummy.Of<IAttributionSdk>();
    private readonly LocalCrashReporter _crashes = new();
    private readonly List<string> _sent = [];

    public TechFunnelLoggerTests()
    {
        Dummy.Set(_sdk, nameof(IAttributionSdk.TrackEvent), (string token, IReadOnlyDictionary<string, string> parameters) =>
        {
            _sent.Add($"{token} {parameters["EventName"]}");
            return (object?)null;
        });
        TechFunnelLogger.IsEnabled = true;
    }

    public override void Dispose()
    {
        TechFunnelLogger.IsEnabled = false;
        TechFunnelLogger.Config = null;
        base.Dispose();
    }

    [Fact]
    public void Crashes_are_reported_under_the_last_id_that_the_attribution_service_knew()
    {
        AttributionOptions? options = null;
        Dummy.Set(_sdk, nameof(IAttributionSdk.Start), (AttributionOptions given) => (object?)(options = given));
        AttributionAnalytics.Initialize(new AttributionEventsConfig(), _sdk, _crashes);
        options!.SessionFailed("No network", "device");
        options.SessionStarted("");
        Assert.Equal("device", _crashes.UserId);
    }

    [Fact]
    public void Steps_wait_for_the_attribution_service_and_are_sent_until_the_last_day()
    {
        TechFunnelLogger.Config = new TechFunnelLoggerConfig { LogToAttributionEndDateUtc = Game.Clock.UtcNow.AddSeconds(0.5) };
        TechFunnelLogger.WriteEvent("One");
        TechFunnelLogger.WriteEventOnes("Two");
        TechFunnelLogger.WriteEventOnes("Two");
        AttributionAnalytics.Initialize(new AttributionEventsConfig { DebugTechFunnelEventToken = "funnel" }, _sdk, _crashes);
        AttributionAnalytics.Initialize(new AttributionEventsConfig { DebugTechFunnelEventToken = "later" }, _sdk, _crashes);
        Assert.Empty(_sent);
        TechFunnelLogger.WriteEvent("One");
        Assert.Equal(["funnel TF.One", "funnel TF.Two", "funnel TF.One"], _sent);

        Frames(60);
        TechFunnelLogger.WriteEvent("Late");
        Assert.Equal(3, _sent.Count);
        Assert.Matches(new Regex(@"^\[TechFunnelLogger\]: TF\.Late=\(1000, \d+\)$"), Logged[^1]);
    }
}
