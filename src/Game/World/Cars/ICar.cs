using Skyline.Movement.Anchors;
using Skyline.World.Roads;

namespace Skyline.World.Cars;

/// <summary>A car of the traffic or of a mission.</summary>
public interface ICar
{
    /// <summary>The name of its object.</summary>
    string Id { get; }

    /// <summary>What heroes zip to; null once the car is destroyed.</summary>
    WebHandle? Handle { get; }

    CarType Type { get; }

    CarConfiguration Configuration { get; }

    CarState State { get; }

    bool IsExist { get; }

    void Construct(CarConfiguration configuration);

    /// <summary>Places the car at a fraction of a lane, from where it drives on.</summary>
    void Initialize(Road road, int lane, float distanceToNextRoad);

    void Destroy();

    void OnUpdate();

    void OnFixedUpdate();

    void SetActive(bool isActive);
}
