namespace Skyline.Metagame.Core.Configuration.Progressions;

/// <summary>Something to be done a number of times.</summary>
public interface IGoalConfig
{
    int Target { get; }
}
