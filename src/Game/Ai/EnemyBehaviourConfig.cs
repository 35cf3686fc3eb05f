using Skyline.Skills.Framework.Passive;

namespace Skyline.Ai;

/// <summary>How an enemy acts.</summary>
public sealed class EnemyBehaviourConfig
{
    public BotGroupId GroupId { get; init; } = new("");

    /// <summary>Seconds of rest after a series of attacks.</summary>
    public float AttackSeriesCooldown { get; init; }

    public List<UnitStage> Stages { get; init; } = [];
}
