using Skyline.Engine.Navigation;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.World.Cars.Parts;

/// <summary>Makes its car an obstacle on the navigation mesh, but only while an enemy is near.</summary>
public sealed class EnemyDetector(NavMeshObstacle obstacle, SphereCollider sphereCollider) : Component
{
    private readonly List<Collider> _enemies = [];

    public void Initialize(CarConfiguration configuration)
    {
        Object.Layer = configuration.EnemyDetectorLayer;
        sphereCollider.IsTrigger = true;
        sphereCollider.Radius = configuration.EnemyDetectorRadius;
        obstacle.IsEnabled = false;
    }

    protected override void OnTriggerEntered(Collider other)
    {
        if (other.Object.Layer == UnitUtils.EnemyLayer)
        {
            _enemies.Add(other);
        }
    }

    protected override void OnTriggerExited(Collider other) => _enemies.Remove(other);

    protected override void OnFrame()
    {
        // An enemy that is destroyed inside the trigger raises no exit.
        _enemies.RemoveAll(static enemy => !enemy.IsRunning);
        obstacle.IsEnabled = _enemies.Count > 0;
    }

    protected override void OnDisabled() => _enemies.Clear();
}
