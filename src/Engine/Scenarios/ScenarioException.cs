namespace Skyline.Engine.Scenarios;

/// <summary>A scenario did not go as its steps expect.</summary>
public sealed class ScenarioException(string message, Exception? cause = null) : Exception(message, cause);
