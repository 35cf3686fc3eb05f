using System.Globalization;
using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Services.Reporting.Startup;

/// <summary>Sends events while the analytics application runs; an event that fails never disturbs its sender.</summary>
public sealed class AppAnalyticService(IAnalyticsAppStarter starter, IAnalyticsApp app) : IAppAnalyticService
{
    public bool IsInitialized => starter.IsInitialized;

    public void SendEvent(string eventId, Dictionary<string, object?>? args)
    {
        if (!IsInitialized)
        {
            return;
        }

        try
        {
            app.LogEvent(eventId, args is null ? [] : [.. args.Select(arg => new AnalyticsParameter(arg.Key, Typed(arg.Value)))]);
        }
        catch (Exception error)
        {
            Log.Error($"Analytics event {eventId}", error);
        }
    }

    private static object Typed(object? value) => value switch
    {
        double number => number,
        float number => (double)number,
        long number => number,
        int number => (long)number,
        _ => string.Format(CultureInfo.InvariantCulture, "{0}", value),
    };
}
