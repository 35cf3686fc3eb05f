using Skyline.Engine.Animation;
using Skyline.Engine.Scenes;
using Skyline.Engine.Timeline;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>Swaps the bindings of a timeline's tracks.</summary>
public static class CutsceneRebindUtility
{
    /// <summary>Only the first track that is bound to the key object gets the replacement.</summary>
    public static void Rebind(TimelineDirector director, object? keyObjectTarget, object? replaceObject)
    {
        if (keyObjectTarget is not null)
        {
            director.Tracks.Find(track => track.Binding == keyObjectTarget)?.Binding = replaceObject;
        }
    }

    public static Animator GetObjectAnimator(SceneObject sceneObject) =>
        sceneObject.Get<Animator>() ?? sceneObject.Add(new Animator(new Skeleton()));
}
