namespace Skyline.Engine.Core.Time;

/// <summary>A clock that moves by the frames of its game, or by hand; its local time is UTC.</summary>
public sealed class ManualTimeSource(DateTime start) : ITimeSource
{
    public ManualTimeSource() : this(new DateTime(2030, 1, 1, 12, 0, 0, DateTimeKind.Utc))
    {
    }

    public TimeSpan Elapsed { get; private set; }

    public DateTime UtcNow => start + Elapsed;

    public DateTime LocalNow => DateTime.SpecifyKind(UtcNow, DateTimeKind.Local);

    public void BeginFrame(float seconds) => Advance(TimeSpan.FromSeconds(seconds));

    public void Advance(TimeSpan time)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(time, TimeSpan.Zero);
        Elapsed += time;
    }
}
