using System.Globalization;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Metagame.Core.Timers;
using Skyline.Utilities.StoredValues;

namespace Skyline.Services.Reporting.Startup;

/// <summary>Starts the analytics application once a run and tells it when the game was first launched.</summary>
public sealed class AnalyticsAppStarter(IAnalyticsApp app, IDateTimeProvider dateTimeProvider) : IAnalyticsAppStarter
{
    private const string FirstLaunchKey = "firstLaunch";
    private static readonly string[] FirstLaunchProperties = ["custom_first_open_time", "custom_first_open_time_2"];

    private AnalyticsAvailability _availability = AnalyticsAvailability.UnavailableOther;

    public bool IsInitialized => _availability == AnalyticsAvailability.Available;

    public async Task Initialize()
    {
        try
        {
            Log.Info("The analytics application is starting.");
            _availability = await app.CheckAndFixDependencies();
            if (!IsInitialized)
            {
                Log.Error($"The analytics application can't start: {_availability}");
                return;
            }

            app.Create();
            SendFirstLaunch();
        }
        catch (Exception error)
        {
            Log.Error($"An error has occurred while initialize analytics application service. Error message: {error.Message}");
        }
    }

    private void SendFirstLaunch()
    {
        var seconds = new DateTimeOffset(FirstLaunch(), TimeSpan.Zero).ToUnixTimeSeconds().ToString(CultureInfo.InvariantCulture);
        foreach (var property in FirstLaunchProperties)
        {
            app.SetUserProperty(property, seconds);
        }
    }

    private DateTime FirstLaunch()
    {
        var stored = new DateTimeStorageData(FirstLaunchKey);
        if (stored.Value == default)
        {
            stored.Value = dateTimeProvider.UtcNow;
        }

        return DateTime.SpecifyKind(stored.Value, DateTimeKind.Utc);
    }
}
