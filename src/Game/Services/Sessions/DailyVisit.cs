using System.Globalization;
using Skyline.Engine.Core;
using Skyline.Utilities;

namespace Skyline.Services.Sessions;

/// <summary>Counts the days on which the game was started. A day is 24 elapsed hours, not a date.</summary>
public sealed class DailyVisit(Runtime runtime, ILaunchCounter launches) : INeedInitialize
{
    private const string FirstVisitKey = "firstVisit";
    private const string LastVisitKey = "lastVisit";
    private const string DaysKey = "numberDaysVisited";
    private const string DaysInARowKey = "numberDaysVisitedInARow";

    public DayType CurrentDayType { get; private set; }

    public int NumberDaysVisited
    {
        get => ReadCount(DaysKey, fallback: 0);
        set => runtime.Preferences.SetProtected(DaysKey, value);
    }

    public int NumberDaysVisitedInARow
    {
        get => ReadCount(DaysInARowKey, fallback: 1);
        set => runtime.Preferences.SetProtected(DaysInARowKey, value);
    }

    public int NumberDaysSinceTheFirstLaunch
    {
        get
        {
            InitDayType();
            return (LastVisitDate - FirstVisitDate).Days;
        }
    }

    public DateTime FirstVisitDate
    {
        get => ReadDate(FirstVisitKey);
        set => WriteDate(FirstVisitKey, value);
    }

    public DateTime LastVisitDate
    {
        get => ReadDate(LastVisitKey);
        set => WriteDate(LastVisitKey, value);
    }

    private DateTime Now => runtime.Clock.LocalNow;

    public void Initialize() => SessionStarted();

    public void SessionStarted()
    {
        if (launches.IsFirstRun)
        {
            FirstVisitDate = Now;
        }

        InitDayType();
    }

    /// <summary>Counts this visit, once per run.</summary>
    public DayType InitDayType()
    {
        if (CurrentDayType != DayType.None)
        {
            return CurrentDayType;
        }

        CurrentDayType = DayType.Default;
        var gap = Now - LastVisitDate;
        LastVisitDate = Now;
        (CurrentDayType, NumberDaysVisited, NumberDaysVisitedInARow) = gap switch
        {
            { Days: 0, Hours: 0, Minutes: 0, Seconds: 0 } => (DayType.Default, 1, 0),
            { Days: 1 } => (DayType.DayInARow, NumberDaysVisited + 1, NumberDaysVisitedInARow + 1),
            { Days: > 1 } => (DayType.DaiInARowFail, NumberDaysVisited + 1, 1),
            _ => (DayType.Default, NumberDaysVisited, NumberDaysVisitedInARow),
        };
        return CurrentDayType;
    }

    private int ReadCount(string key, int fallback)
    {
        InitDayType();
        return runtime.Preferences.GetInt(key, fallback);
    }

    private DateTime ReadDate(string key) =>
        DateTime.TryParse(runtime.Preferences.GetString(key), CultureInfo.InvariantCulture, out var date) ? date : Now;

    private void WriteDate(string key, DateTime date) => runtime.Preferences.Set(key, date.ToString(CultureInfo.InvariantCulture));
}
