namespace Skyline.Skills.Framework.States;

/// <summary>How a unit comes back into view.</summary>
/// <param name="ViewOffset">Metres beyond either edge of the view that still count as inside.</param>
/// <param name="Run">Runs instead of walking.</param>
public readonly record struct MoveToCameraSettings(float ViewOffset, bool Run);
