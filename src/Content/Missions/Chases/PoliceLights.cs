using Skyline.Engine.Core;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.World.Cars;

namespace Skyline.Content.Missions.Chases;

/// <summary>Flashes a patrol car's two lamps by turns, and sounds its siren while it drives.</summary>
internal sealed class PoliceLights(CarController car, SceneObject left, SceneObject right) : Component
{
    private const double FlashesPerSecond = 5;

    private double _nextSiren;

    protected override void OnFrame()
    {
        var now = Runtime.Clock.GameTime;
        left.IsActive = (long)(now * FlashesPerSecond) % 2 == 0;
        right.IsActive = !left.IsActive;

        // One siren for the whole column: only its first car follows a car that follows nobody.
        if (now >= _nextSiren && car.State is { IsCrashed: false, PursuedCar.State: { HasPursuedCar: false, IsCrashed: false } })
        {
            _nextSiren = now + ChaseSounds.SirenLength;
            GlobalAudioPlayer.PlaySFXAtPosition(ChaseSounds.Siren.Key, Object.Position);
        }
    }
}
