namespace Skyline.Engine.Scenarios;

/// <summary>One step: asked once a frame with the seconds since it began, until it answers that it is over.</summary>
internal sealed record ScenarioStep(string Name, Func<double, bool> Advance, string? Picture = null);
