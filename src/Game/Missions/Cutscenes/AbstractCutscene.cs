using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Timeline;

namespace Skyline.Missions.Cutscenes;

/// <summary>Plays a timeline and completes its rebinders exactly once, at its end or when it is cut short.</summary>
public abstract class AbstractCutscene : Component, ICutscene
{
    public event Action? OnComplete;

    /// <summary>Its end ends the cutscene.</summary>
    public required TimelineDirector Director { get; init; }

    protected abstract IEnumerable<CutsceneRebindBundle> Bundles { get; }

    public void Prepare(Container container)
    {
        ForEachBundle(bundle => bundle.Prepare(container));
        Director.Stopped += DirectorOnStopped;
    }

    public void Rebind() => ForEachBundle(static bundle => bundle.Rebind());

    public void Play() => Director.Play();

    public void Clear()
    {
        // Only a timeline that still plays reports its stop.
        Director.Stop();
        Director.Stopped -= DirectorOnStopped;
    }

    protected void ForEachBundle(Action<CutsceneRebindBundle> step)
    {
        foreach (var bundle in Bundles)
        {
            step(bundle);
        }
    }

    private void DirectorOnStopped()
    {
        ForEachBundle(static bundle => bundle.Director.Stop());
        ForEachBundle(static bundle => bundle.Complete());
        OnComplete?.Invoke();
    }
}
