namespace Skyline.Engine.Scenarios;

/// <summary>A scenario step failed.</summary>
public sealed class ScenarioException(string message, Exception? cause = null) : Exception(message, cause);
