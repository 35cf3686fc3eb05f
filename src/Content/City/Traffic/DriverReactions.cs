using Skyline.Engine.Core;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.Units;
using Skyline.World.Cars;

namespace Skyline.Content.City.Traffic;

/// <summary>Lights the brake lamps, and sounds the horn at a hero who stands in the road.</summary>
/// <param name="nightLights">They go out with the car.</param>
internal sealed class DriverReactions(CarController car, SceneObject brakeLamps, SceneObject nightLights) : Component
{
    private const float HornDistance = 7f;
    private const double HornInterval = 3.5;

    private float _lastSpeed;
    private double _nextHorn;

    protected override void OnFrame()
    {
        if (Runtime.Clock.FrameTime <= 0f)
        {
            return;
        }

        var speed = car.State.Velocity;
        brakeLamps.IsActive = !car.State.IsCrashed && (speed < _lastSpeed || speed == 0f);
        _lastSpeed = speed;
        nightLights.IsActive = car.State.Health.Value > 0;
        if (brakeLamps.IsActive && Runtime.Clock.GameTime >= _nextHorn)
        {
            // Nobody honks at whoever crosses while the light is red.
            var layers = LayerMask.Of(UnitUtils.PlayerLayer, UnitUtils.CarStopSignalLayer);
            var isBlocked = Runtime.Physics.SphereCast(car.RaycastAnchor.Position, 0.8f, Object.Forward, HornDistance, layers, out var hit)
                && hit.Object.Layer == UnitUtils.PlayerLayer;
            _nextHorn = Runtime.Clock.GameTime + (isBlocked ? HornInterval : 0.3);
            if (isBlocked)
            {
                GlobalAudioPlayer.PlaySFXAtPosition(TrafficSounds.Horn.Key, Object.Position);
            }
        }
    }
}
