namespace Skyline.Movement.Anchors;

/// <summary>What a web anchor sits on.</summary>
public enum WebHandleType
{
    Environment,
    Enemy,
    Car,
    MissionCar,
}
