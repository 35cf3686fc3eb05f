namespace Skyline.Engine.Timeline;

/// <summary>One row of a timeline: it animates whatever is bound to it.</summary>
public abstract class Track
{
    /// <summary>The animated object or component. A track ignores one of the wrong type.</summary>
    public object? Binding { get; set; }

    /// <summary>Called once before the first evaluation.</summary>
    protected internal virtual void Begin()
    {
    }

    /// <summary>Called every frame, with a time that never runs backwards.</summary>
    protected internal abstract void Evaluate(TimelineDirector director);

    /// <summary>Called once when the timeline ends or is stopped.</summary>
    protected internal virtual void End()
    {
    }
}
