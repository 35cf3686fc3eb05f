namespace Skyline.World.Cars;

/// <summary>A car's turn signal.</summary>
public enum SignalType
{
    Left,
    Right,
    Both,
    None,
}
