namespace Skyline.Engine.Bodies;

/// <summary>
/// The cross-section of a <see cref="Loft"/> at a place along its axis (0..1): half its width to the side, half its depth
/// to the front, and how far its middle is shifted to the front.
/// </summary>
public readonly record struct Section(float At, float Width, float Depth, float Shift = 0f);
