using System.Numerics;
using Skyline.Units;

namespace Skyline.Ai.Behaviour;

/// <summary>The blackboard shared by an enemy's behaviour states. Times are game time.</summary>
public sealed class EnemyBehaviourStateData(IEnemyFeatures features)
{
    /// <summary>Spawning is over.</summary>
    public bool IsInitialized { get; set; }

    /// <summary>The enemy must walk to <see cref="InitialPosition"/> before it fights.</summary>
    public bool HasSpawningPoint { get; set; }

    public bool IsAfraid { get; set; }

    public Vector3 InitialPosition { get; set; }

    public Quaternion InitialRotation { get; set; } = Quaternion.Identity;

    public float Health { get; set; }

    public double AllowedToAttackTime { get; set; }

    public float AttackCooldown { get; set; }

    /// <summary>The smallest and largest gap to the target for the current attack step.</summary>
    public Vector2 KeepInRange { get; set; }

    public bool IsTargetChanged { get; set; }

    public bool IsTargetLost { get; set; }

    public Dictionary<IUnit, float> TargetsAttackScore { get; } = [];

    /// <summary>The known targets, in the order they became known.</summary>
    public List<IUnit> TargetsAround { get; } = [];

    public IUnit? Target { get; set; }

    public Vector3 LastTargetPosition { get; set; }

    /// <summary>When the search for the lost target ended.</summary>
    public double TargetLostTime { get; set; }

    public double LastTargetDetectTime { get; set; }

    /// <summary>The current search or return walk is over.</summary>
    public bool IsReachPoint { get; set; }

    /// <summary>An interrupting hit has arrived.</summary>
    public bool TakeHit { get; set; }

    public IEnemyFeatures Features { get; } = features;

    public bool IsTargetFound => Target is not null;

    public void AddTarget(IUnit unit)
    {
        if (TargetsAttackScore.TryAdd(unit, 0f))
        {
            TargetsAround.Add(unit);
        }
    }

    public void RemoveTarget(IUnit unit)
    {
        TargetsAttackScore.Remove(unit);
        TargetsAround.Remove(unit);
        if (TargetsAround.Count == 0)
        {
            Target = null;
            LastTargetPosition = unit.Body.Position;
        }
    }
}
