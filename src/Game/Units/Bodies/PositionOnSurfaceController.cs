using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Movement;

namespace Skyline.Units.Bodies;

/// <summary>Carries its unit along with whatever it stands on.</summary>
public sealed class PositionOnSurfaceController : UnitComponent
{
    private SceneObject? _surface;
    private Vector3 _previousSurfacePosition;
    private Vector3 _cachedDistance;

    /// <summary>The most that the unit is carried in a second; the rest follows later.</summary>
    public float MaxMoveSpeed { get; init; } = 2f;

    protected override void OnFrame()
    {
        if (!Unit.State.WalkingSurface.Exists()
            || ((ILayersConfig)Unit.Movement.Settings).NotSyncPositionSurfacesLayer.Contains(Unit.State.WalkingSurface.Layer))
        {
            _surface = null;
            return;
        }

        var surface = Unit.State.WalkingSurface;
        if (surface != _surface)
        {
            _surface = surface;
            _cachedDistance = Vector3.Zero;
            _previousSurfacePosition = surface.Position;
        }

        var offset = surface.Position - _previousSurfacePosition + _cachedDistance;
        _previousSurfacePosition = surface.Position;
        var before = Unit.Body.Position;
        Unit.Body.Move(Maths.MoveTowards(Vector3.Zero, offset, MaxMoveSpeed * Runtime.Clock.FrameTime));
        _cachedDistance = offset - (Unit.Body.Position - before);
    }
}
