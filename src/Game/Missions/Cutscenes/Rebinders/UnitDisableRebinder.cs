/*
 * Hides the provider's unit on Rebind and shows it again on Complete, moved to TargetPosition if
 * that is set.
 */
using Skyline.Engine.Scenes;
using Skyline.Engine.Timeline;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>Takes a unit out of the picture, if there is one.</summary>
public sealed class UnitDisableRebinder : AbstractUnitRebinder
{
    /// <summary>
    /// Remembered so that Complete restores the unit that was hidden, even if the provider names
    /// another by then.
    /// </summary>
    private IUnit? _hidden;

    /// <summary>Where it comes back; null for where it was.</summary>
    public SceneObject? TargetPosition { get; init; }

    public override void Rebind(TimelineDirector director)
    {
        _hidden = UnitProvider.Unit;
        _hidden?.State.Attributes.TryApply(UnitAttributesUtility.CinematicPlaying);
        _hidden?.Body.Transform?.IsActive = false;
    }

    public override void Complete()
    {
        // Covers a cutscene that found no unit to hide, as well as one stopped before Rebind.
        if (_hidden?.Body.Transform is not { } body)
        {
            return;
        }

        if (TargetPosition is not null)
        {
            _hidden.Body.MoveAnimatorToBody();
            body.SetPositionAndRotation(TargetPosition.Position, TargetPosition.Rotation);
        }

        _hidden.State.Attributes.TryRemove(UnitAttributesUtility.CinematicPlaying);
        body.IsActive = true;
    }
}
