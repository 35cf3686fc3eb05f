namespace Skyline.Engine.Timeline;

/// <summary>Calls each marker once when its time has come. Those after an early stop are never called.</summary>
public sealed class SignalTrack : Track
{
    private int _next;

    public List<(float Time, Action Act)> Markers { get; init; } = [];

    protected internal override void Begin()
    {
        _next = 0;
        var sorted = Markers.OrderBy(static marker => marker.Time).ToList();
        Markers.Clear();
        Markers.AddRange(sorted);
    }

    protected internal override void Evaluate(TimelineDirector director)
    {
        while (_next < Markers.Count && Markers[_next].Time <= director.Time)
        {
            Markers[_next++].Act();
        }
    }
}
