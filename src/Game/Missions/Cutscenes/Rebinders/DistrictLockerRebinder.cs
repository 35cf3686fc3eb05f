/*
 * Hides the placeholder barrier when prepared, and on Rebind hands its track to the live barrier
 * of the same district.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Timeline;
using Skyline.Metagame.Core.Identifiers;
using Skyline.World.Districts;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>Binds a district's live barrier in place of a placeholder.</summary>
public sealed class DistrictLockerRebinder : AbstractCutsceneRebinder
{
    private IDistrictLockersStorage _lockers = null!;

    public required DistrictId DistrictId { get; init; }

    public required SceneObject Locker { get; init; }

    public override void Rebind(TimelineDirector director)
    {
        // If the storage has no barrier for the district, or it is not a component, the track
        // keeps its placeholder.
        if (_lockers.TryGet(DistrictId, out var locker) && locker is Component live)
        {
            CutsceneRebindUtility.Rebind(director, Locker, live.Object);
        }
    }

    /// <summary>
    /// Undoes the hiding in OnPrepare, whether or not a live barrier was bound.
    /// </summary>
    public override void Complete() => Locker.IsActive = true;

    protected override void OnPrepare(Container container)
    {
        _lockers = container.Resolve<IDistrictLockersStorage>();
        Locker.IsActive = false;
    }
}
