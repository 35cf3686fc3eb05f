using Skyline.Engine.Scenes;

namespace Skyline.World.Cars.Parts;

/// <summary>Where the strands hold when a hero stops the car by hand.</summary>
public sealed class CarWebShootTargetsComponent(SceneObject leftDoor, SceneObject rightDoor) : Component
{
    public SceneObject LeftDoor { get; } = leftDoor;

    public SceneObject RightDoor { get; } = rightDoor;
}
