namespace Skyline.Services.Reporting;

/// <summary>Tells which product events are not wanted from this player.</summary>
public interface IProductEventFilter
{
    bool IsExcluded(string eventName);
}
