using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Resources;
using Skyline.Utilities.Pools;
using Skyline.Utilities.Randomness;
using Skyline.Utilities.Scenes;

namespace Skyline.Combat.Loot;

/// <summary>Throws a resource out as a ring of pooled pickups; persists across scenes.</summary>
public sealed class SpawnLootManager : Singletone<SpawnLootManager>
{
    public required WorldLootParticlesConfig Config { get; init; }

    /// <summary>The most pickups for one resource.</summary>
    public int MaxSpawnCount { get; init; }

    /// <summary>The range of a pickup's impulse.</summary>
    public Vector2 ThrowForce { get; init; }

    /// <summary>The range of the upward share of the throw direction.</summary>
    public Vector2 TopDropAngle { get; init; } = new(0.1f, 0.4f);

    /// <summary>The range of the spin about the vertical axis, in radians per second.</summary>
    public Vector2 EulerRotation { get; init; }

    /// <summary>Seconds of a pickup's three stages: throw, wait, collect.</summary>
    public Vector3 CycleDuration { get; init; }

    public void Spawn(IResource resource, Vector3 point, int count, SceneObject target, Vector3 targetOffset)
    {
        var key = Config.GetResourceParticleKey(resource);
        count = Math.Min(MaxSpawnCount, count);
        for (var i = 0; i < count; i++)
        {
            var (force, up) = (RandomIn(ThrowForce), RandomIn(TopDropAngle));
            var direction = Vector3.Transform(new Vector3(1f - up, up, 0f).Normalized(), Maths.Euler(0f, 360f / count * i, 0f));
            SpawnLoot(key, direction * force, point, target, targetOffset);
        }
    }

    public void SpawnLoot(string key, Vector3 force, Vector3 initialPosition, SceneObject target, Vector3 targetOffset)
    {
        if (PoolsManager.Instance?.RetrieveElement<WorldLoot>(key) is { } loot)
        {
            loot.Object.Position = initialPosition;
            loot.Rb.AngularVelocity = Maths.Up * RandomIn(EulerRotation);
            loot.Throw(target, targetOffset, force, CycleDuration);
        }
    }

    protected override void OnCreated() => Runtime.Scenes.Move(Object, Runtime.Scenes.Persistent);

    private static float RandomIn(Vector2 range) => RandomServiceProvider.GetDefault().Range(range.X, range.Y);
}
