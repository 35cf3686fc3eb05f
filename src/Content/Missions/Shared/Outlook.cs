using System.Numerics;
using Skyline.Content.Missions.Deliveries;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Units.Player;

namespace Skyline.Content.Missions.Shared;

/// <summary>Shows what there is to see for a few seconds, once the player has got to its object.</summary>
internal sealed class Outlook(VirtualCamera view) : Component
{
    private const double Delay = 0.5;
    private const double Seconds = 5;

    private IPlayerProvider _playerProvider = null!;
    private double? _arrival;

    /// <param name="place">Where the player has to get.</param>
    /// <param name="offset">From there to the camera.</param>
    /// <param name="pitch">Degrees by which it looks down.</param>
    /// <param name="heading">Degrees clockwise from north.</param>
    /// <param name="fieldOfView">In degrees.</param>
    public static void AddTo(SceneObject place, Vector3 offset, float pitch, float heading, float fieldOfView)
    {
        var view = new SceneObject("View", place)
        {
            LocalPosition = offset, LocalRotation = Maths.Euler(pitch, heading, 0f), IsActive = false,
        };
        place.Add(new Outlook(view.Add(new FramingCamera { Priority = 2000, FieldOfView = fieldOfView, BlendTime = 0.9f })));
    }

    [Inject]
    public void Construct(IPlayerProvider playerProvider) => _playerProvider = playerProvider;

    protected override void OnFrame()
    {
        if (_arrival is null && _playerProvider.IsPlayerExist
            && Vector3.Distance(_playerProvider.Player!.Body.Position, Object.Position) <= DeliveryAssets.Reach)
        {
            _arrival = Runtime.Clock.GameTime;
        }

        view.Object.IsActive = Runtime.Clock.GameTime - _arrival is > Delay and < Delay + Seconds;
    }
}
