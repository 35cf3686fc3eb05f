using System.Numerics;
using Skyline.Ai.Tactics;
using Skyline.Ai.Tactics.Configs;

namespace Skyline.Content.Enemies.Shared;

/// <summary>How enemies of each role move between attacks.</summary>
public static class EnemyTactics
{
    private const string Close = "Close";
    private const string Middle = "Middle";
    private const string Far = "Far";
    private const string Ahead = "Ahead";

    private const EnemyMovementTactic Stand = EnemyMovementTactic.Idle;
    private const EnemyMovementTactic Hold = EnemyMovementTactic.KeepDistance;
    private const EnemyMovementTactic Drift = EnemyMovementTactic.RandomMoveAttackReady;
    private const EnemyMovementTactic Recover = EnemyMovementTactic.RandomMoveAttackRecovery;
    private const EnemyMovementTactic Circle = EnemyMovementTactic.Retreat;
    private const EnemyMovementTactic Stalk = EnemyMovementTactic.LostTarget;

    public static MovementTacticConfigsPreset CreatePresets() => new()
    {
        ConfigSet =
        [
            Set(Close, new Vector2(2.8f, 4.6f)), Set(Middle, new Vector2(5f, 7.5f)), Set(Far, new Vector2(8f, 12f)),
            Set(Ahead, new Vector2(4f, 6f), MoveSpeed.Walk, new Vector2(0f, 15f)),
        ],
    };

    /// <summary>Mills about just outside the hero's reach.</summary>
    public static EnemyMovementTacticSettings Crowd() => Role(Close, new((Recover, 3f), (Circle, 1f)), new((Drift, 4f), (Circle, 1f)));

    /// <summary>Works its way around the hero.</summary>
    public static EnemyMovementTacticSettings Flanker() => Role(Middle, new((Circle, 1f)), new((Circle, 3f), (Hold, 1f)));

    /// <summary>Steps back without haste and hardly aside, so that a player who seldom turns the camera keeps him in view.</summary>
    public static EnemyMovementTacticSettings Opponent() => Role(Ahead, new((Circle, 1f)), new((Circle, 1f), (Hold, 1f)));

    /// <summary>Turns up on any side of the hero.</summary>
    public static EnemyMovementTacticSettings Grappler() => Role(Middle, new((Stalk, 1f)), new((Stalk, 1f), (Hold, 1f)));

    /// <summary>Follows at a short distance.</summary>
    public static EnemyMovementTacticSettings Heavy() => Role(Close, new((Hold, 1f)), new((Hold, 4f), (Drift, 1f)));

    /// <summary>Mostly holds its ground.</summary>
    public static EnemyMovementTacticSettings Wall() => Role(Close, new((Stand, 1f)), new((Stand, 1f), (Hold, 2f)));

    /// <summary>Changes position after each burst and stays far away.</summary>
    public static EnemyMovementTacticSettings Gunner() => Role(Far, new((Circle, 1f)), new((Circle, 1f), (Hold, 2f)));

    /// <summary>Stands far away and rarely moves.</summary>
    public static EnemyMovementTacticSettings Artillery() => Role(Far, new((Stand, 1f)), new((Stand, 2f), (Hold, 1f)));

    /// <summary>Backs away to throwing range.</summary>
    public static EnemyMovementTacticSettings Thrower() => Role(Far, new((Circle, 1f)), new((Circle, 1f), (Drift, 1f)));

    /// <summary>Never lets the hero get far.</summary>
    public static EnemyMovementTacticSettings Brute() => Role(Close, new((Hold, 1f)), new((Hold, 1f)));

    /// <summary>Roams unpredictably at middle distance.</summary>
    public static EnemyMovementTacticSettings Bomber() => Role(Middle, new((Recover, 1f)), new((Drift, 1f)));

    /// <summary>Neither walks nor turns.</summary>
    public static EnemyMovementTacticSettings Stationary() => new() { CustomConfigSet = new MovementTacticConfigSet() };

    private static EnemyMovementTacticSettings Role(string set, EnemyWalkList waiting, EnemyWalkList ready) =>
        new() { ConfigId = new MovementTacticConfigId(set), WaitTacticList = waiting, ReadyForAttackList = ready };

    /// <summary>A set that keeps the enemy within a ring around its target.</summary>
    private static MovementTacticConfigSet Set(string key, Vector2 ring) => Set(key, ring, MoveSpeed.Run, new Vector2(25f, 60f));

    /// <inheritdoc cref="Set(string, Vector2)"/>
    /// <param name="key">Its name.</param>
    /// <param name="ring">The least and the greatest distance.</param>
    /// <param name="speed">How it circles.</param>
    /// <param name="arc">How many degrees around its target it circles at a time.</param>
    private static MovementTacticConfigSet Set(string key, Vector2 ring, MoveSpeed speed, Vector2 arc)
    {
        var drift = new RandomMoveTacticConfig
        {
            ExecuteDuration = new Vector2(1.5f, 3f), LookAtTarget = true, MoveSpeed = MoveSpeed.Walk,
            TargetAreasRadius = ring, UnitAreasRadius = new Vector2(1.5f, 3f), StayInPointDuration = new Vector2(0.4f, 1.2f),
        };
        return new MovementTacticConfigSet
        {
            Key = key,
            IdleConfig = new() { ExecuteDuration = new Vector2(0.8f, 1.6f), LookAtTarget = true, AngleToStartRotation = 30f },
            KeepDistance = new()
            {
                ExecuteDuration = new Vector2(1.5f, 2.5f), LookAtTarget = true, MoveSpeed = MoveSpeed.Walk, AllowedDistance = ring,
            },
            RandomMoveInAttackReady = drift,
            RandomMoveInAttackRecovery = drift,
            Retreat = new()
            {
                ExecuteDuration = new Vector2(2f, 3f), LookAtTarget = true, MoveSpeed = speed, DistanceRange = ring, AngleRange = arc,
            },
            LostTarget = new()
            {
                ExecuteDuration = new Vector2(2.5f, 3.5f), LookAtTarget = true, MoveSpeed = MoveSpeed.Run, DistanceRange = ring,
            },
            RunAway = new() { ExecuteDuration = new Vector2(2f, 3f), MoveSpeed = MoveSpeed.Run },
        };
    }
}
