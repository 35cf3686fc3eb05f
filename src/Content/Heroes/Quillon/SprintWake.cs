using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Cameras;
using Skyline.Units;

namespace Skyline.Content.Heroes.Quillon;

/// <summary>
/// Shows trails and speed lines, and widens the view, while its unit runs faster than anybody else could, on the ground or up a wall.
/// </summary>
internal sealed class SprintWake(Trail[] trails, ParticleEffect[] lines) : Component
{
    /// <summary>In metres a second.</summary>
    private const float SlowestSprint = 10f;

    /// <summary>A zoom in metres; below 0 it widens the view.</summary>
    private const float Widening = -1.1f;

    private const float ZoomSpeed = 2.5f;

    private IUnit? _unit;
    private float _zoom;

    protected override void OnFrame()
    {
        _unit ??= Object.GetInParents<IUnit>();
        var isSprinting = SpeedOf(_unit) > SlowestSprint;
        ZoomTo(isSprinting ? Widening : 0f, ZoomSpeed * Runtime.Clock.FrameTime);
        foreach (var trail in trails)
        {
            trail.IsEmitting = isSprinting;
        }

        foreach (var line in lines)
        {
            if (!isSprinting)
            {
                line.Stop();
            }
            else if (!line.IsPlaying)
            {
                line.Play();
            }
        }
    }

    protected override void OnDisabled() => ZoomTo(0f, float.PositiveInfinity);

    private static float SpeedOf(IUnit? unit) => unit?.State switch
    {
        { IsWallRunning: true } => unit.Body.Velocity.Length(),
        { IsOnGround: true } => unit.Body.HorizontalVelocity.Length(),
        _ => 0f,
    };

    /// <summary>A blow's own zoom goes before, and leaves none behind.</summary>
    private void ZoomTo(float zoom, float step)
    {
        if ((_zoom != 0f || zoom != 0f) && Runtime.Cameras.Active?.Object.Get<ThirdPersonCamera>() is { } camera)
        {
            _zoom = camera.Zoom == _zoom ? camera.Zoom = Maths.MoveTowards(_zoom, zoom, step) : 0f;
        }
    }
}
