using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Geometry;
using Skyline.World.Cars;

namespace Skyline.Content.Missions.Shared;

/// <summary>Keeps cars away from its object while that is active.</summary>
internal sealed class StreetClearance(float radius) : Component
{
    private ICarTrafficService _traffic = null!;
    private Sphere _area;

    [Inject]
    public void Construct(ICarTrafficService traffic) => _traffic = traffic;

    protected override void OnEnabled()
    {
        _area = new Sphere(Object.Position, radius);
        _traffic.AddStopArea(_area.Center, _area.Radius);
    }

    protected override void OnDisabled() => _traffic.RemoveStopArea(_area);
}
