using Skyline.Engine.Core.Injection;
using Skyline.Engine.Timeline;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>A rebinder that is prepared once and binds a live object in place of one of the template.</summary>
public abstract class AbstractCutsceneRebinder : ICutsceneRebinder
{
    private bool _isPrepared;

    /// <summary>The template's object on a track; null for a rebinder that swaps no binding.</summary>
    protected virtual object? KeyObject => null;

    protected virtual object? TargetObject => null;

    public void Prepare(Container container)
    {
        if (!_isPrepared)
        {
            OnPrepare(container);
            _isPrepared = true;
        }
    }

    public virtual void Complete()
    {
    }

    public virtual void Rebind(TimelineDirector director) => CutsceneRebindUtility.Rebind(director, KeyObject, TargetObject);

    protected abstract void OnPrepare(Container container);
}
