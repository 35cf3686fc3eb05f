namespace Skyline.Metagame.Core.Configuration.Progressions;

/// <summary>Defeat enemies.</summary>
public sealed class KillEnemyGoalConfig : GoalConfig;
