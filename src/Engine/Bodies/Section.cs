namespace Skyline.Engine.Bodies;

/// <summary>
/// The cross-section of a <see cref="Loft"/> at a position along its axis (0..1): half width, half depth and forward shift.
/// </summary>
public readonly record struct Section(float At, float Width, float Depth, float Shift = 0f);
