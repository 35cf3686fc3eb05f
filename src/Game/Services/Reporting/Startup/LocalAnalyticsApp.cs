using System.Globalization;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Tasks;

namespace Skyline.Services.Reporting.Startup;

/// <summary>Local analytics that writes events to the log.</summary>
public sealed class LocalAnalyticsApp(TaskPump tasks) : IAnalyticsApp
{
    public async Task<AnalyticsAvailability> CheckAndFixDependencies()
    {
        await tasks.NextFrame();
        return AnalyticsAvailability.Available;
    }

    public void Create() => Log.Info("Analytics go to this log.");

    public void SetUserProperty(string name, string value) => Log.Info($"Analytics property {name} = {value}");

    public void LogEvent(string eventId, IReadOnlyList<AnalyticsParameter> parameters) =>
        Log.Info($"Analytics event {eventId} {string.Join(", ", parameters.Select(Text))}".TrimEnd());

    private static string Text(AnalyticsParameter parameter) =>
        string.Create(CultureInfo.InvariantCulture, $"{parameter.Name} = {parameter.Value}");
}
