using Skyline.Engine.Core.Time;

namespace Skyline.Metagame.Core.Timers;

/// <summary>Takes the metagame's time from the running game's clock.</summary>
public sealed class SystemTimeProvider(Clock clock) : IDateTimeProvider
{
    public DateTime UtcNow => clock.UtcNow;
}
