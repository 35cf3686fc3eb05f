using System.Numerics;
using Skyline.Engine.Physics;
using Skyline.Units;

namespace Skyline.Skills.Combat.Summons.Drones;

/// <summary>Settings of a <see cref="FireflyDrone"/>. Its skill fills in the first three on a copy.</summary>
public sealed record FireflyDroneModel : SummonModel<FireflyDroneModel>
{
    /// <summary>The hero that owns the drone.</summary>
    public IUnit Summoner { get; init; } = null!;

    /// <summary>Added to the damage of <see cref="ShotData"/>.</summary>
    public float ExtraDamage { get; init; }

    public bool IsRocketShotAvailable { get; init; }

    /// <summary>Metres per second.</summary>
    public float MoveSpeed { get; init; }

    /// <summary>Of its navigation agent, in degrees per second.</summary>
    public float AngularSpeed { get; init; }

    /// <summary>It stops so far from its destination.</summary>
    public float StoppingDistance { get; init; }

    /// <summary>How far from the target its destination lies.</summary>
    public float DesiredDistance { get; init; }

    /// <summary>Seconds until it picks another side of the target.</summary>
    public float ChangeDestinationOffsetPeriod { get; init; }

    /// <summary>How far it teleports towards a target that it has no path to.</summary>
    public float TeleportDistance { get; init; }

    /// <summary>Of its turn to the target, in degrees per second.</summary>
    public float MaxRotationSpeed { get; init; }

    public float AttackRange { get; init; }

    /// <summary>Seconds between shots.</summary>
    public float ReloadTime { get; init; }

    /// <summary>The interrupt priority of its damage.</summary>
    public int BreakPriority { get; init; }

    /// <summary>Seconds in battle before it appears.</summary>
    public float SpawnDelay { get; init; }

    /// <summary>Seconds out of battle before it leaves.</summary>
    public float DespawnDelay { get; init; }

    /// <summary>The effect played when it appears, teleports or leaves.</summary>
    public string SpawnEffect { get; init; } = "";

    /// <summary>From its head.</summary>
    public Vector3 SpawnEffectOffset { get; init; }

    /// <summary>What stops the laser.</summary>
    public LayerMask LaserLayerMask { get; init; }

    /// <summary>Seconds that the laser takes to reach the target.</summary>
    public float ReachTargetLaserDuration { get; init; }

    /// <summary>It fires a rocket when the hero uses a skill of this family.</summary>
    public string LaunchRocketSkillFamily { get; init; } = "";

    public string RocketExplosionEffect { get; init; } = "";

    public StunTurretShotData RocketData { get; init; } = new();

    public StunTurretShotData ShotData { get; init; } = new();
}
