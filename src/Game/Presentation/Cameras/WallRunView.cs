using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Units.Bodies;
using Skyline.Units.Player;

namespace Skyline.Presentation.Cameras;

/// <summary>Orbits the camera to look along the wall during a wall run; from behind it would show nothing but wall.</summary>
public sealed class WallRunView(FreeLookCamera camera) : Component
{
    /// <summary>The share of his speed from which on a hero runs along a wall rather than up it.</summary>
    private const float Sideways = 0.8f;

    /// <summary>A wall that has stepped back by more metres than this has ended.</summary>
    private const float DeepestLedge = 2.5f;

    private IPlayerProvider _playerProvider = null!;
    private float _side;
    private float _aside;

    /// <summary>Degrees between the view and the way straight into the wall.</summary>
    public float Aside { get; init; } = 56f;

    /// <summary>Degrees by which the camera sinks to look up the wall.</summary>
    public float Up { get; init; } = 28f;

    /// <summary>So many seconds below the roof the camera goes back behind the hero, to look over the edge with him.</summary>
    public float SecondsToEdge { get; init; } = 0.5f;

    [Inject]
    public void Construct(IPlayerProvider playerProvider) => _playerProvider = playerProvider;

    protected override void OnFrame()
    {
        if (_playerProvider.Player is not { IsExist: true, State.IsWallRunning: true, Body: var body })
        {
            (_side, camera.AngleOffset) = (0f, Vector2.Zero);
            return;
        }

        var way = body.Velocity.Normalized();
        ChooseSide(body.Forward, way);
        camera.AngleOffset = IsNearRoof(body) ? Vector2.Zero : new Vector2(_aside, Up * MathF.Max(way.Y, 0f));
    }

    /// <summary>The turn is settled once for each side, so that it never works against the player's own.</summary>
    private void ChooseSide(Vector3 facing, Vector3 way)
    {
        var turned = Maths.DeltaAngle(Maths.Heading(facing), camera.Horizontal);
        var along = Vector3.Dot(way, Vector3.Cross(Maths.Up, facing));
        var side = MathF.Abs(along) > Sideways ? MathF.Sign(along) : _side != 0f ? _side : MathF.CopySign(1f, turned);
        if (side != _side)
        {
            _side = side;
            _aside = side * Math.Clamp(Aside - side * turned, 0f, Aside);
        }
    }

    private bool IsNearRoof(IUnitBody body)
    {
        var soon = body.Position + Maths.Up * (MathF.Max(body.Velocity.Y, 0f) * SecondsToEdge);
        return !Runtime.Physics.Raycast(soon, body.Forward, DeepestLedge, Runtime.Cameras.ObstacleLayers, out _, withTriggers: false);
    }
}
