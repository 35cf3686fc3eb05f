using Skyline.Content.Combat;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Effects;

/// <summary>Lays a part of an effect on the ground below, whether that is a street, a roof or a car.</summary>
internal sealed class OnGround : Component
{
    private const float Reach = 8f;

    /// <summary>Or flat particles would z-fight with it.</summary>
    private const float Height = 0.04f;

    protected override void OnEnabled()
    {
        var start = Object.Parent!.Position;
        var isFound = Runtime.Physics.Raycast(start, -Maths.Up, Reach, CombatLayers.Cover, out var ground, withTriggers: false);
        Object.Position = (isFound ? ground.Point : start) + Maths.Up * Height;
    }
}
