namespace Skyline.Metagame.Core.Configuration.Progressions;

/// <summary>The base of all goals.</summary>
public abstract class GoalConfig : IGoalConfig
{
    public int Target { get; set; }
}
