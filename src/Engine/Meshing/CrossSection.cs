namespace Skyline.Engine.Meshing;

/// <summary>
/// The cross-section of a <see cref="SdfLoft"/> at a position along its axis (0..1): half width, half depth and forward shift.
/// </summary>
public readonly record struct CrossSection(float At, float Width, float Depth, float Shift = 0f);
