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

    /// <summary>In metres, as a zoom.</summary>
    private const float Widening = 1.1f;

    private IUnit? _unit;
    private ThirdPersonCamera? _camera;
    private float _widening;

    protected override void OnFrame()
    {
        _unit ??= Object.GetInParents<IUnit>();
        var isSprinting = SpeedOf(_unit) > SlowestSprint;

        // Whoever strikes keeps the velocity with which he came, and his trails with it, but sees the fight as everybody does.
        Widen(isSprinting && _unit?.State is { IsMoving: true } or { IsWallRunning: true } ? Widening : 0f);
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

    protected override void OnDisabled() => Widen(0f);

    private static float SpeedOf(IUnit? unit) => unit?.State switch
    {
        { IsWallRunning: true } => unit.Body.Velocity.Length(),
        { IsOnGround: true } => unit.Body.HorizontalVelocity.Length(),
        _ => 0f,
    };

    /// <summary>Writes changes only: his afterimages have a wake too, but never sprint.</summary>
    private void Widen(float widening)
    {
        if (_widening != widening && (_camera ??= Runtime.Cameras.Active?.Object.Get<ThirdPersonCamera>()) is { } camera)
        {
            _widening = widening;
            camera.Widening = widening;
        }
    }
}
