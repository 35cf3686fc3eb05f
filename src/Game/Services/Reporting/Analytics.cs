using Skyline.Engine.Core.Injection;
using Skyline.Services.Device;
using Skyline.Services.Reporting.Startup;
using Skyline.Storage;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Services.Reporting;

/// <summary>The single entry point for analytics events. Back ends rely on parameter names and order, odd spellings included.</summary>
public sealed partial class Analytics : IInitialize, IDisposable
{
    private ProductEventBase _productEventBase = null!;
    private IAppAnalyticService _appAnalyticService = null!;
    private IAttributionEventsConfiguration _tokens = null!;
    private IDataSerializer _dataSerializer = null!;
    private IProductEventFilter _productEventFilter = null!;
    private IUserSampleProvider _userSampleProvider = null!;
    private IDeviceSettingsProvider _deviceSettingsProvider = null!;
    private DeviceSpecs _device = null!;
    private IAnalyticProvider? _analyticProvider;
    private IAnalyticsCheatOptions? _cheatOptions;

    /// <summary>The running game's instance.</summary>
    public static Analytics? Instance { get; private set; }

    public IAnalyticProvider BaseAnalyticProvider { get; private set; } = null!;

    private static int Ram => DeviceMemory.GetDeviceTotalMemoryMb();

    /// <summary>Sends a product event whose parameters the caller has built.</summary>
    public static void SendAttributionEvent(string eventName, IReadOnlyDictionary<string, object?>? args)
    {
        if (Instance is null)
        {
            DevLogs.LogError($"Product Event [{eventName}] sent when Instance is null, the filtering is skipped");
        }
        else if (!Instance._productEventFilter.IsExcluded(eventName))
        {
            Instance.AttributionProductEvent(eventName, args is null ? [] : new(args));
        }
    }

    /// <summary>Sends an event to the analytics application, behind the default statistics.</summary>
    public static void SendAppAnalyticEvent(string eventId, IReadOnlyDictionary<string, object?>? args = null)
    {
        if (Instance is not null)
        {
            var data = Fill(Instance.BaseAnalyticProvider.GetDefaultStatistic(), args ?? new Dictionary<string, object?>());
            data["PerformanceScore"] = (int)Instance._device.PerformanceScore;
            Instance.AppAnalyticEvent(eventId, data);
        }
    }

    [Inject]
    public void Construct(
        ProductEventBase productEventBase, IAppAnalyticService appAnalyticService, IAttributionEventsConfiguration tokens,
        IDataSerializer dataSerializer, IProductEventFilter productEventFilter, IUserSampleProvider userSampleProvider,
        IDeviceSettingsProvider deviceSettingsProvider, DeviceSpecs device, IAnalyticProvider? analyticProvider = null,
        IAnalyticsCheatOptions? cheatOptions = null)
    {
        _productEventBase = productEventBase;
        _appAnalyticService = appAnalyticService;
        _tokens = tokens;
        _dataSerializer = dataSerializer;
        _productEventFilter = productEventFilter;
        _userSampleProvider = userSampleProvider;
        _deviceSettingsProvider = deviceSettingsProvider;
        _device = device;
        _analyticProvider = analyticProvider;
        _cheatOptions = cheatOptions;
        Instance = this;
    }

    public void Initialize() => BaseAnalyticProvider = _analyticProvider ?? new MockAnalyticProvider();

    public void Dispose()
    {
        if (Instance == this)
        {
            Instance = null;
        }
    }

    /// <summary>Null parameters are skipped.</summary>
    private static void Product(string eventName, params (string Name, object? Value)?[] parameters) =>
        SendAttributionEvent(eventName, parameters.OfType<(string, object?)>().ToDictionary());

    private static (string, object?)? IfGiven(string name, object? value) => value is null ? null : (name, value);

    /// <summary>Adds what is not there yet: no event can change the meaning of a parameter that all events share.</summary>
    private static Dictionary<string, object?> Fill(Dictionary<string, object?> shared, IReadOnlyDictionary<string, object?> own)
    {
        foreach (var (name, value) in own)
        {
            shared.TryAdd(name, value);
        }

        return shared;
    }

    private void AttributionProductEvent(string eventName, Dictionary<string, object?> eventData)
    {
        eventData["Sample"] = (int)_userSampleProvider.Get();
        eventData["LocaleCountry"] = _deviceSettingsProvider.GetDeviceLocaleCountryCode();
        var data = Fill(_productEventBase.Read(BaseAnalyticProvider), eventData);
        var args = new Dictionary<string, object?> { ["EventName"] = eventName, ["EventData"] = EventJson.Write(data) };
        AttributionAnalytics.TrackProductEvent(args);
        DebugEvent("[Attribution product]", eventName, args);
    }

    private void AppAnalyticEvent(string eventId, Dictionary<string, object?>? data)
    {
        try
        {
            _appAnalyticService.SendEvent(eventId, data);
            DebugEvent("[App analytics]", eventId, data);
        }
        catch (Exception error)
        {
            DevLogs.LogWarning("Sending an event to the analytics application has failed.");
            DevLogs.LogWarning(error.Message);
        }
    }

    private void Plain(string eventName, string token)
    {
        AttributionAnalytics.TrackEvent(token);
        DebugEvent("[Attribution]", eventName, args: null);
    }

    private void DebugEvent(string prefix, string eventId, Dictionary<string, object?>? args)
    {
        if (_cheatOptions is { LogAnalyticsEvents: true })
        {
            DevLogs.Log(args is null ? $"{prefix}: {eventId}" : $"{prefix}: {eventId}, data = {EventJson.Write(args)}");
        }
    }
}
