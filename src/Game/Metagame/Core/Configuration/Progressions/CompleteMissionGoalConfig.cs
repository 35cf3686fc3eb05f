namespace Skyline.Metagame.Core.Configuration.Progressions;

/// <summary>Complete missions.</summary>
public sealed class CompleteMissionGoalConfig : GoalConfig;
