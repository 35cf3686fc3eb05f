/*
 * Walks or runs a unit along x until it is inside the camera's view, widened by ViewOffset. Enter
 * stores the camera and settings, and Play picks the direction anew each frame. Exit stops the
 * unit and restores its layer, while Interrupt only stops it.
 */
using System.Collections;
using System.Numerics;
using Skyline.Units;
using Skyline.Utilities.Geometry;

namespace Skyline.Skills.Framework.States;

/// <summary>Leads a unit along x back into the view of a camera at the side.</summary>
public sealed class MoveToCameraState(IUnit unit) : BaseSkillState(unit), IPayloadState<ICameraArea, MoveToCameraSettings>
{
    private ICameraArea _followCamera = null!;
    private MoveToCameraSettings _settings;

    /// <summary>
    /// Worked out at each use, so it follows a moving camera: a view from 10 to 20 with an offset
    /// of 1 gives 9 to 21.
    /// </summary>
    private Vector2 Span => new(
        _followCamera.AreaBounds.X - _settings.ViewOffset, _followCamera.AreaBounds.Right + _settings.ViewOffset);

    public void Enter(ICameraArea followCamera, MoveToCameraSettings settings)
    {
        _followCamera = followCamera;
        _settings = settings;
    }

    public override void Exit()
    {
        Unit.Movement.StopMove();
        UnitUtils.RestoreLayer(Unit);
    }

    public override IEnumerator Play()
    {
        while (!Span.IsBetween(Unit.Body.Position.X))
        {
            Unit.Movement.Move(Unit.Body.Position.X < Span.Min() ? Vector2.UnitX : -Vector2.UnitX, _settings.Run);
            yield return null;
        }
    }

    public override void Interrupt() => Unit.Movement.StopMove();
}
