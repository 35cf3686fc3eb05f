using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Timeline;

namespace Skyline.Missions.Cutscenes;

/// <summary>A timeline and its rebinders, which run in order.</summary>
public sealed record CutsceneRebindBundle(TimelineDirector Director, IReadOnlyList<ICutsceneRebinder> Rebinders)
{
    public void Prepare(Container container)
    {
        foreach (var rebinder in Rebinders)
        {
            rebinder.Prepare(container);
        }
    }

    public void Rebind() => RunAll(rebinder => rebinder.Rebind(Director));

    public void Complete() => RunAll(static rebinder => rebinder.Complete());

    /// <summary>One that fails must not keep the others from giving back the camera and the hero.</summary>
    private void RunAll(Action<ICutsceneRebinder> step)
    {
        foreach (var rebinder in Rebinders)
        {
            try
            {
                step(rebinder);
            }
            catch (Exception error)
            {
                Log.Error($"{rebinder.GetType().Name} of '{Director.Object.Name}'", error);
            }
        }
    }
}
