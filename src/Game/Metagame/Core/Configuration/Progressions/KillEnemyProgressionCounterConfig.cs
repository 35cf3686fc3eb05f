namespace Skyline.Metagame.Core.Configuration.Progressions;

/// <summary>Counts defeated enemies.</summary>
public sealed class KillEnemyProgressionCounterConfig : ProgressionCounterConfig;
