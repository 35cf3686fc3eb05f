/*
 * Runs a coroutine from Rebind to Complete that copies the target's position and rotation onto the
 * unit's body.
 */
using System.Collections;
using Skyline.Engine.Scenes;
using Skyline.Engine.Timeline;
using Skyline.Utilities.Coroutines;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>Keeps a unit on an object of the template while that object is active.</summary>
public sealed class FollowUnitToTransform : AbstractUnitRebinder
{
    private readonly CoroutineContainer _container = new();

    public required SceneObject TargetTransform { get; init; }

    /// <summary>
    /// The body is looked up once, so a later change of the provider's unit does not redirect the
    /// coroutine.
    /// </summary>
    public override void Rebind(TimelineDirector director) => _container.Start(Follow(Unit.Body.Transform!));

    public override void Complete() => _container.Stop();

    private IEnumerator Follow(SceneObject body)
    {
        // Has no end of its own; Complete stops it.
        while (true)
        {
            if (TargetTransform.IsActiveInScene)
            {
                body.SetPositionAndRotation(TargetTransform.Position, TargetTransform.Rotation);
            }

            yield return null;
        }
    }
}
