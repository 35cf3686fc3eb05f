namespace Skyline.Engine.Scenarios;

/// <summary>A step, polled every frame with its elapsed seconds until it returns true.</summary>
internal sealed record ScenarioStep(string Name, Func<double, bool> Advance, string? Screenshot = null);
