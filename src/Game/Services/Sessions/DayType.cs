namespace Skyline.Services.Sessions;

/// <summary>How this visit follows the one before.</summary>
public enum DayType
{
    None = 0,
    Default = 1,
    DayInARow = 2,
    DaiInARowFail = 3,
}
