using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Content.Heroes.Quillon;

/// <summary>Shows trails and speed lines while its unit runs faster than anybody else could, on the ground or up a wall.</summary>
internal sealed class SprintWake(Trail[] trails, ParticleEffect[] lines) : Component
{
    /// <summary>In metres a second.</summary>
    private const float SlowestSprint = 10f;

    private IUnit? _unit;

    protected override void OnFrame()
    {
        _unit ??= Object.GetInParents<IUnit>();
        var isSprinting = SpeedOf(_unit) > SlowestSprint;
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

    private static float SpeedOf(IUnit? unit) => unit?.State switch
    {
        { IsWallRunning: true } => unit.Body.Velocity.Length(),
        { IsOnGround: true } => unit.Body.HorizontalVelocity.Length(),
        _ => 0f,
    };
}
