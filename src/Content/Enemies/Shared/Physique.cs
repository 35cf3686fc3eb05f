using System.Numerics;
using Skyline.Content.Characters.Units;
using Skyline.Metagame.Core.Info;
using Skyline.Movement;
using Skyline.Units.Stats;

namespace Skyline.Content.Enemies.Shared;

/// <summary>How fast and how heavy an enemy is.</summary>
public sealed record Physique
{
    public static readonly Physique Light = new();

    public static readonly Physique Heavy = new()
    {
        WalkSpeed = 1.6f, RunSpeed = 3.6f, Agility = 0.65f, Knockback = new Vector2(3f, 5f), SecondsDown = 0.5f, Radius = 0.45f,
    };

    /// <summary>In metres per second.</summary>
    public float WalkSpeed { get; init; } = 2f;

    /// <inheritdoc cref="WalkSpeed"/>
    public float RunSpeed { get; init; } = 4.5f;

    /// <summary>Scales turning, acceleration and braking.</summary>
    public float Agility { get; init; } = 1f;

    /// <summary>The launch velocity of a knockdown: back and up.</summary>
    public Vector2 Knockback { get; init; } = new(5f, 7f);

    /// <summary>How long it lies after a knockdown.</summary>
    public float SecondsDown { get; init; } = 0.8f;

    /// <summary>The capsule's radius.</summary>
    public float Radius { get; init; } = 0.35f;

    public MovementStats CreateMovement() => new()
    {
        WalkSpeed = WalkSpeed,
        RunSpeed = RunSpeed,
        RunByDefaultAtSkill = true,
        RotateAcceleration = 480f * Agility,
        MovementSpeedAcceleration = 14f * Agility,
        MovementSpeedFading = 18f * Agility,
    };

    public UnitStats CreateStats() => new()
    {
        StaticStats = BodyStats.Knockback(Knockback.X, Knockback.Y),
        DynamicStats = [new Stat(StatsUtility.GROUND_HIT_DURATION, SecondsDown)],
    };
}
