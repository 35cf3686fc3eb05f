namespace Skyline.Engine.Animation;

/// <summary>An animation event: a hit, a footstep, a sound.</summary>
public readonly record struct ClipEvent(float Time, string Name, object? Argument = null);
