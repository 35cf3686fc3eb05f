using System.Collections;
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Pools;

namespace Skyline.Combat.Loot;

/// <summary>A pooled pickup: it is thrown, tumbles for a moment and flies into its collector.</summary>
public sealed class WorldLoot : PoolableElement
{
    private const float CollectDistance = 0.3f;

    private SceneObject? _target;
    private Vector3 _targetOffset;

    /// <summary>Raised when the pickup is thrown.</summary>
    public event Action? EmitEvent;

    /// <summary>Raised when the pickup is collected.</summary>
    public event Action? CollectEvent;

    /// <summary>Extra height above the collector, scaled with it.</summary>
    public float TargetVerticalOffset { get; init; }

    public PhysicsBody Rb => field ??= Object.Require<PhysicsBody>();

    /// <summary>Where the pickup flies. Without a collector it stays where it is.</summary>
    public Vector3 Target =>
        _target.Exists() ? _target.Position + _targetOffset + Maths.Up * (TargetVerticalOffset * _target.LocalScale.Y) : Object.Position;

    public void Throw(SceneObject target, Vector3 targetOffset, Vector3 force, Vector3 durationOfStages)
    {
        _target = target;
        _targetOffset = targetOffset;
        Rb.Velocity = Vector3.Zero;
        Rb.AddImpulse(force);
        if (IsRunning)
        {
            StopAllCoroutines();
            StartCoroutine(LifeCycle(durationOfStages));
        }
    }

    public void Collect()
    {
        if (IsRunning)
        {
            CollectEvent?.Invoke();
            ReturnElement();
        }
    }

    private IEnumerator LifeCycle(Vector3 durations)
    {
        EmitEvent?.Invoke();
        yield return Wait.Seconds(durations.X + durations.Y);

        for (var elapsed = 0f; elapsed < durations.Z && Vector3.Distance(Object.Position, Target) > CollectDistance;)
        {
            yield return null;
            elapsed += Runtime.Clock.FrameTime;
            Object.Position = Vector3.Lerp(Object.Position, Target, MathF.Min(elapsed / durations.Z, 1f));
        }

        Collect();
    }
}
