using Skyline.Ai.Behaviour;
using Skyline.Engine.Physics;
using Skyline.Units;

namespace Skyline.Content.Enemies.Shared;

/// <summary>What street enemies see and hear.</summary>
public static class EnemyPerception
{
    /// <param name="alertDistance">How far away allies learn whom an enemy fights.</param>
    public static EnemyBehaviourConfiguration Create(float alertDistance)
    {
        var layers = new LayerTable();
        WorldLayers.NameAll(layers);
        return new EnemyBehaviourConfiguration
        {
            // Only buildings hide a hero: not a lamp post, a crate or another enemy.
            IgnoreLayersToDetectPlayerBones = ~layers.MaskOf(WorldLayers.Environment, WorldLayers.Stage),
            DetectionDistance = 20f,
            FieldOfView = 160f,
            MinDetectRadius = 9f,

            // A hero who swings around the fight stays in it, and all whom a street enemy alerts can hear him.
            MaxDetectRadius = 36f,
            NotifyAlliesDistance = alertDistance,
        };
    }
}
