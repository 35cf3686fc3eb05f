using System.Numerics;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.World.Cars;

namespace Skyline.Content.Missions.Chases;

/// <summary>Moves to the car that has been stopped, and lets the first of its pursuers pull up round it.</summary>
internal sealed class Arrest : Component
{
    private const float Seconds = 1.8f;

    /// <summary>Where they pass the hero, who stands behind the stopped car. The other side belongs to the oncoming traffic.</summary>
    private static readonly Vector3 Passage = new(3.4f, 0f, -9f);

    /// <summary>Across its way, and at its side.</summary>
    private static readonly (Vector3 Position, float Heading)[] Places = [(new(0.8f, 0f, 8.5f), -65f), (new(3.6f, 0f, 0f), -25f)];

    private readonly List<(SceneObject Car, Vector3 Position, Quaternion Rotation)> _police = [];
    private IMissionCarsRepository _cars = null!;
    private float _time;

    /// <summary>Ends a campaign chase that has no closing cutscene.</summary>
    public static void AddTo(MissionLayout layout)
    {
        var arrest = layout.Marker("Arrest", default, heading: 0f).Add(new Arrest());
        layout.OnWin(arrest.Begin, sight: arrest.Object);
    }

    [Inject]
    public void Construct(IMissionCarsRepository cars) => _cars = cars;

    protected override void OnFrame()
    {
        _time += _police.Count > 0 ? Runtime.Clock.FrameTime : 0f;
        var share = Maths.SmoothStep(0f, 1f, _time / Seconds);
        foreach (var ((car, position, rotation), place) in _police.Zip(Places))
        {
            if (car.IsAlive)
            {
                var passage = Object.ToWorld(Passage);
                car.Position = Vector3.Lerp(
                    Vector3.Lerp(position, passage, share), Vector3.Lerp(passage, Object.ToWorld(place.Position), share), share);
                car.Rotation = Quaternion.Slerp(rotation, Object.Rotation * Maths.Euler(0f, place.Heading, 0f), share * share);
            }
        }
    }

    private void Begin()
    {
        if (_cars.HidingFromChaseCar?.State.Body is not { } stopped)
        {
            return;
        }

        (Object.Position, Object.Rotation) = (stopped.Position, stopped.Rotation);
        foreach (var car in _cars.MissionCars.Where(static car => car.State.HasPursuedCar).Take(Places.Length))
        {
            // It no longer drives by itself.
            car.State.IsCrashed = true;
            _police.Add((car.State.Body, car.State.Body.Position, car.State.Body.Rotation));
        }
    }
}
