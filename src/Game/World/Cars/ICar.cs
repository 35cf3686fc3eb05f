namespace Skyline.World.Cars;

/// <summary>A car of the traffic or of a mission.</summary>
public interface ICar
{
    /// <summary>The name of its object.</summary>
    string Id { get; }

    bool IsExist { get; }

    void Destroy();
}
