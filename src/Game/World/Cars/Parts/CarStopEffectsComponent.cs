using Skyline.Engine.Scenes;

namespace Skyline.World.Cars.Parts;

/// <summary>Shows sparks and skid marks while a car is held back.</summary>
public sealed class CarStopEffectsComponent(CarController car, SceneObject[] effects, SceneObject[] trails) : Component
{
    protected override void OnCreated() => Show(false, false);

    protected override void OnFrame() => Show(car.State is { StopForce: > 0f, IsCrashed: false }, car.State.StopForce > 0f);

    private static void Switch(SceneObject[] objects, bool isActive)
    {
        foreach (var item in objects)
        {
            item.IsActive = isActive;
        }
    }

    private void Show(bool showsEffects, bool showsTrails)
    {
        Switch(effects, showsEffects);
        Switch(trails, showsTrails);
    }
}
