namespace Skyline.Skills.Traversal.Evading;

/// <summary>Where a unit dodges to.</summary>
public enum EvadeDirection
{
    Forward = 1,
    Back,
    Left,
    Right,
}
