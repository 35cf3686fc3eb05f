/*
 * Exposes general settings to the debug panel as attributed properties and methods. Most
 * properties hold no value of their own: they read and write the street, performance, chase,
 * quality or gift objects directly, so a change takes hold in the object that owns the value. The
 * exceptions are the two view names, which are copies filled by ReadViewNames. That happens
 * whenever the panel opens or closes, and twice a second while the auto refresh coroutine runs.
 */
using System.Collections;
using Skyline.Configuration;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Debugging;
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Gifts;
using Skyline.Services.Device;
using Skyline.Services.Reporting.FrameRates;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Diagnostics;
using Skyline.World.Streaming.Objects;

namespace Skyline.Debugging.Options;

/// <summary>The general options: logging, frame rates, street life, quality and tuning values.</summary>
public sealed partial class CheatOptions : ICheatOptions
{
    /// <summary>
    /// These names are constants because attribute arguments must be known at compile time. Options
    /// that share a name share a category, so one constant keeps a group together when its title
    /// changes.
    /// </summary>
    private const string Info = "Debug Info";
    private const string Performance = "AvgPerformance";
    private const string Streets = "Dynamic objects on scene";
    private const string Quality = "Quality Settings";
    private const string Lod = "LOD Settings";
    private const string Chase = "Car Chase Mission";
    /// <summary>
    /// In seconds of real time, so 0.5 gives two readings a second.
    /// </summary>
    private const float RefreshPeriod = 0.5f;

    /// <summary>
    /// Holds the auto refresh coroutine, and its IsPlaying is the only record of whether the
    /// refresh is on.
    /// </summary>
    private readonly CoroutineContainer _refresh = new();
    private readonly DebugPanel _panel;
    private readonly IPerformanceService _performance;
    private readonly IViewInfoProvider _views;
    private readonly IPerformanceTrackingMonitor _monitor;
    private readonly IDynamicObjectsCheatService _streets;
    private readonly ICarChaseMissionConfiguration _chase;
    private readonly DailyGiftSettings _dailyGift;
    private readonly QualityCheatOptions _quality;

    public CheatOptions(
        DebugPanel panel, IPerformanceService performance, IViewInfoProvider views, IPerformanceTrackingMonitor monitor,
        IDynamicObjectsCheatService streets, ICarChaseMissionConfiguration chase, IConfigProviderService configProvider,
        QualityCheatOptions quality)
    {
        _panel = panel;
        _performance = performance;
        _views = views;
        _monitor = monitor;
        _streets = streets;
        _chase = chase;
        _quality = quality;
        // The configuration must contain these settings: DailyRewardTimerMinutes uses them with no
        // null check.
        _dailyGift = configProvider.Get<DailyGiftSettings>()!;
        // The handler ignores the new visibility, so the names are read on closing as well as on
        // opening, even with auto refresh off.
        panel.VisibilityChanged += _ => ReadViewNames();
    }

    /// <summary>
    /// Has no setter, as the state follows from the two buttons that start and stop the coroutine.
    /// </summary>
    [DebugCategory(Info), DebugOption("Is Auto Refresh Enabled", 2)]
    public bool IsDebugInfoAutoRefreshEnabled => _refresh.IsPlaying;

    /// <summary>
    /// Empty until ReadViewNames first runs, and afterwards only as fresh as its last run.
    /// </summary>
    [DebugCategory(Info), DebugOption("Current View", 3)]
    public string CurrentViewName { get; private set; } = "";

    [DebugCategory(Info), DebugOption("Previous View", 4)]
    public string PreviousViewName { get; private set; } = "";

    /// <summary>
    /// The threshold belongs to the static Log, so a change applies to all code that logs through
    /// it, not just to the panel.
    /// </summary>
    [DebugCategory(Info), DebugOption("LogLevel", 5)]
    public LogLevel LogType { get => Log.Threshold; set => Log.Threshold = value; }

    [DebugCategory(Performance), DebugOption("IsPerformanceTrackingDataDisplayed")]
    public bool ShowPerformanceTrackingData
    {
        get => _monitor.IsPerformanceTrackingDataDisplayed.Value;
        set => _monitor.IsPerformanceTrackingDataDisplayed.Value = value;
    }

    [DebugCategory(Streets), DebugOption("Cars Target Amount", Minimum = 0)]
    public int CarsTargetAmount { get => _streets.CarsTargetAmount; set => _streets.CarsTargetAmount = value; }

    [DebugCategory(Streets), DebugOption("Cars Max Amount", Minimum = 0)]
    public int CarsMaxAmount { get => _streets.CarsMaxAmount; set => _streets.CarsMaxAmount = value; }

    [DebugCategory(Streets), DebugOption("NPC Target Amount", Minimum = 0)]
    public int NpcTargetAmount { get => _streets.NPCTargetAmount; set => _streets.NPCTargetAmount = value; }

    [DebugCategory(Streets), DebugOption("NPC Max Amount", Minimum = 0)]
    public int MpcMaxAmount { get => _streets.NPCMaxAmount; set => _streets.NPCMaxAmount = value; }

    [DebugCategory(Streets), DebugOption("DisableSceneGrid")]
    public bool DisableSceneGrid { get => _streets.DisableGridService; set => _streets.DisableGridService = value; }

    [DebugCategory(Streets), DebugOption("DisableNPC")]
    public bool DisableNPC { get => _streets.DisableNpcUpdate; set => _streets.DisableNpcUpdate = value; }

    [DebugCategory(Streets), DebugOption("DisableNPCShuffle")]
    public bool DisableNPCShuffle { get => _streets.DisableNpcShuffle; set => _streets.DisableNpcShuffle = value; }

    [DebugCategory(Streets), DebugOption("DisableCar")]
    public bool DisableCar { get => _streets.DisableCarUpdate; set => _streets.DisableCarUpdate = value; }

    [DebugCategory(Streets), DebugOption("DisableCarShuffle")]
    public bool DisableCarShuffle { get => _streets.DisableCarShuffle; set => _streets.DisableCarShuffle = value; }

    /// <summary>
    /// Notifications count as enabled only when the panel's trigger is enabled too, so the getter
    /// needs both flags.
    /// </summary>
    [DebugCategory("Error Notification"), DebugOption("Is Enabled")]
    public bool IsErrorNotificationEnabled
    {
        get => _panel is { IsTriggerEnabled: true, IsErrorNotificationEnabled: true };
        set
        {
            // Turning notifications on also turns the trigger on, since the getter would otherwise
            // still answer false. Turning them off leaves the trigger alone: true |= false stays
            // true, so other uses of the trigger aren't affected.
            _panel.IsTriggerEnabled |= value;
            _panel.IsErrorNotificationEnabled = value;
        }
    }

    [DebugCategory(Quality), DebugOption("Enable Outline")]
    public bool UnitsOutline
    {
        get => _performance.CurrentPerformanceSettings.UnitsOutline;
        set
        {
            _performance.CurrentPerformanceSettings.UnitsOutline = value;
            // Changing the property alone doesn't tell the service anything; handing the settings
            // back through SetPerformanceSettings does.
            _performance.SetPerformanceSettings(_performance.CurrentPerformanceSettings);
        }
    }

    /// <summary>
    /// Read from QualityCheatOptions, like the LOD options below, so the values have one owner and
    /// are merely shown here among the general options.
    /// </summary>
    [DebugCategory(Quality), DebugOption("Performance Score", 4)]
    public float PerformanceScore => _quality.PerformanceScore;

    [DebugCategory(Lod), DebugOption("Maximum LOD Level", Minimum = 0)]
    public int MaximumLODLevel { get => _quality.MaximumLODLevel; set => _quality.MaximumLODLevel = value; }

    [DebugCategory(Lod), DebugOption("LOD Bias", 1)]
    public float LodBias { get => _quality.LodBias; set => _quality.LodBias = value; }

    /// <summary>
    /// Both chase options write into the shared mission configuration, so code that reads it later
    /// gets the new numbers.
    /// </summary>
    [DebugCategory(Chase), DebugOption("Default Car Collider Size")]
    public float DefaultCarTargetColliderSize
    {
        get => _chase.DefaultCarTargetColliderSize;
        set => _chase.DefaultCarTargetColliderSize = value;
    }

    [DebugCategory(Chase), DebugOption("Mission Car Search Distance", 1)]
    public float MissionCarSearchDistance { get => _chase.MissionCarSearchDistance; set => _chase.MissionCarSearchDistance = value; }

    [DebugCategory("Premium Subscription"), DebugOption("Daily Reward Timer Minutes", Minimum = 0)]
    public int DailyRewardTimerMinutes
    {
        // The cast drops part minutes: a period of 90 seconds shows as 1. Setting a value replaces
        // the whole period, so writing that 1 back makes it 60 seconds.
        get => (int)_dailyGift.Period.TotalMinutes;
        set => _dailyGift.Period = TimeSpan.FromMinutes(value);
    }

    /// <summary>
    /// Each press passes a fresh enumerator, so the refresh starts from the top of the loop even
    /// after an earlier stop.
    /// </summary>
    [DebugCategory(Info), DebugOption("Enable Auto Refresh")]
    public void EnableAutoRefreshDebugInfo() => _refresh.Start(Refresh());

    [DebugCategory(Info), DebugOption("Disable Auto Refresh", 1)]
    public void DisableAutoRefreshDebugInfo() => _refresh.Stop();

    /// <summary>Ends with an unhandled error on purpose.</summary>
    [DebugCategory(Info), DebugOption("Test Log Level", 6)]
    public void TestLogLevel()
    {
        // One message for each level, from mildest to gravest, lets a developer check what the
        // chosen LogLevel lets through.
        Log.Info("Test Info message");
        Log.Warning("Test Warning message");
        Log.Error("Test Error message");
        // This exception is only passed to the log, so the method carries on to the throw below,
        // which shows how an exception that nobody caught here is handled. The throw has to stay
        // last, as nothing after it would run.
        DevLogs.LogException(new InvalidOperationException("Catched Test Exception message"));
        throw new InvalidOperationException("Uncatched Test Exception message");
    }

    /// <summary>
    /// Starts tracking under the campaign tracker; it doesn't itself turn on the display, which is
    /// the switch above.
    /// </summary>
    [DebugCategory(Performance), DebugOption("Refresh PerformanceTrackingData", 1)]
    public void RefreshPerformanceTrackingData() => _monitor.StartTracking(PerformanceTrackingMonitor.CampaignTracker);

    /// <summary>
    /// The three quality buttons hand the service a whole level, unlike the outline switch, which
    /// alters a single setting of the current one.
    /// </summary>
    [DebugCategory(Quality), DebugOption("Low", 1)]
    public void SetLowQuality() => _performance.SetQualityLevel(QualityLevel.Low);

    [DebugCategory(Quality), DebugOption("Medium", 2)]
    public void SetMediumQuality() => _performance.SetQualityLevel(QualityLevel.Medium);

    [DebugCategory(Quality), DebugOption("High", 3)]
    public void SetHighQuality() => _performance.SetQualityLevel(QualityLevel.High);

    private IEnumerator Refresh()
    {
        // The loop has no end of its own and runs until DisableAutoRefreshDebugInfo stops the
        // container. Reading comes before waiting, so the names are current as soon as the
        // coroutine starts.
        while (true)
        {
            ReadViewNames();
            // Without this yield the loop would never hand control back to the game.
            yield return Wait.RealSeconds(RefreshPeriod);
        }
    }

    private void ReadViewNames()
    {
        CurrentViewName = _views.GetCurrentViewName();
        PreviousViewName = _views.GetPreviousViewName();
    }
}
