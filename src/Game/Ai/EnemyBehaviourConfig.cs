using Skyline.Ai.Behaviour;
using Skyline.Ai.Series;
using Skyline.Ai.Tactics;
using Skyline.Skills.Framework.Passive;

namespace Skyline.Ai;

/// <summary>How a kind of enemy perceives, moves and attacks.</summary>
public sealed class EnemyBehaviourConfig
{
    /// <summary>The bot group whose tokens the enemy shares.</summary>
    public BotGroupId GroupId { get; init; } = new("");

    /// <summary>Seconds of rest after a completed attack series.</summary>
    public float AttackSeriesCooldown { get; init; }

    /// <summary>How the enemy moves between attacks.</summary>
    public EnemyMovementTacticSettings MovementTactics { get; init; } = new();

    /// <summary>Perception, searching and wandering.</summary>
    public EnemyBehaviourConfiguration EnemyBehaviourConfiguration { get; init; } = new();

    /// <summary>Health stages; they become a passive skill.</summary>
    public List<UnitStage> Stages { get; init; } = [];

    /// <summary>Attack series, used in turn.</summary>
    public List<SkillsSeriesConfig> Series { get; init; } = [];
}
