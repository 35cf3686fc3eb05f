namespace Skyline.Metagame.Core.Info;

/// <summary>A progression's level as the player sees it.</summary>
public sealed record ProgressionLevelInfo(int Level, int ExperienceInLevel, int ExperienceForNextLevel, bool IsMaxLevel);
