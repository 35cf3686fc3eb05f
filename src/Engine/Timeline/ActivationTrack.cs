using Skyline.Engine.Scenes;

namespace Skyline.Engine.Timeline;

/// <summary>Keeps the bound scene object active during its clips and inactive between them; afterwards it is as it was.</summary>
public sealed class ActivationTrack : Track
{
    private bool _wasActive;

    public List<ClipSpan> Clips { get; init; } = [];

    /// <summary>Leaves the object as it is at the end, instead of as it was before.</summary>
    public bool Stays { get; init; }

    protected internal override void Begin() => _wasActive = Binding is SceneObject { IsActive: true };

    protected internal override void Evaluate(TimelineDirector director)
    {
        var isActive = false;
        foreach (var clip in Clips)
        {
            isActive |= clip.Contains(director.Time);
        }

        (Binding as SceneObject)?.IsActive = isActive;
    }

    protected internal override void End()
    {
        if (!Stays)
        {
            (Binding as SceneObject)?.IsActive = _wasActive;
        }
    }
}
