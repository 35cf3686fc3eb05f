using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Presentation.Cameras;

/// <summary>Carries the object that all cameras follow along with whoever the player is at the moment.</summary>
public sealed class UnitTransformFollower : ILateTick, IInitialize, IDisposable
{
    public const string PlayerFollowTransformTag = "PlayerFollowObject";

    /// <summary>Steeper than this, a run on a wall goes up it rather than along it.</summary>
    private const float VerticalMovementFactor = 0.5f;

    private const float SmoothTime = 0.007f;

    private readonly IPlayerProvider _playerProvider;
    private Vector3 _velocity;

    public UnitTransformFollower(IPlayerProvider playerProvider)
    {
        _playerProvider = playerProvider;
        var scenes = Runtime.Current.Scenes;
        FollowTransform = scenes.Add(new SceneObject(PlayerFollowTransformTag), scene: scenes.Persistent);
    }

    public SceneObject FollowTransform { get; set; }

    private SceneObject? Body => _playerProvider.Player is { IsExist: true, Body.Transform: { } body } ? body : null;

    public void Initialize() => _playerProvider.OnSpawnPlayer += SpawnPlayer;

    public void Dispose() => _playerProvider.OnSpawnPlayer -= SpawnPlayer;

    public void LateTick()
    {
        if (Body is { } body)
        {
            Follow(body, _playerProvider.Player!);
        }
    }

    /// <summary>Goes to the player at once.</summary>
    public void Reset()
    {
        if (Body is { } body)
        {
            FollowTransform.SetPositionAndRotation(body.Position, body.Rotation);
        }
    }

    private void SpawnPlayer(IUnit unit) => FollowTransform.Position = unit.Body.Position;

    private void Follow(SceneObject body, IUnit player)
    {
        FollowTransform.Position = Maths.SmoothDamp(
            FollowTransform.Position, body.Position, ref _velocity, SmoothTime, Runtime.Current.Clock.FrameTime);

        var velocity = player.Body.Velocity;
        if (!player.State.IsWallRunning || velocity.Normalized().Y > VerticalMovementFactor)
        {
            FollowTransform.Rotation = body.Rotation;
        }
        else if (!velocity.Flat().IsZero())
        {
            FollowTransform.Forward = velocity.Flat();
        }
    }
}
