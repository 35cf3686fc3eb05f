namespace Skyline.Movement.Anchors;

/// <summary>The hand that swings.</summary>
public enum WebSwingHand
{
    Left,
    Right,
}
