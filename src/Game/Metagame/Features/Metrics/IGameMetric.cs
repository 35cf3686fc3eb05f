namespace Skyline.Metagame.Features.Metrics;

/// <summary>One countable thing that the player did.</summary>
public interface IGameMetric;
