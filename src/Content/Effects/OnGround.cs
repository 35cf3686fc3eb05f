using Skyline.Content.City.Planning;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Effects;

/// <summary>Lays its object, or a part of an effect, on the ground below, whether that is a street, a roof, a car or water.</summary>
internal sealed class OnGround : Component
{
    /// <summary>Or flat particles would z-fight with it.</summary>
    private const float Height = 0.04f;

    /// <summary>A ray that starts in the ground misses it.</summary>
    private const float Margin = 0.3f;
    private const float Reach = 100f;

    protected override void OnEnabled()
    {
        var place = (Object.Parent ?? Object).Position;
        var layers = MovementLayers.Create(Runtime.Physics.Layers).WalkableLayer;
        var ground = Runtime.Physics.Raycast(place + Maths.Up * Margin, -Maths.Up, Reach, layers, out var hit, withTriggers: false)
            ? hit.Point
            : place;
        Object.Position = ground.WithY(MathF.Max(ground.Y, CityPlan.WaterHeight) + Height);
    }
}
