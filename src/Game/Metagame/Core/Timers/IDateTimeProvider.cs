namespace Skyline.Metagame.Core.Timers;

/// <summary>The one clock of the metagame, in UTC.</summary>
public interface IDateTimeProvider
{
    DateTime UtcNow { get; }
}
