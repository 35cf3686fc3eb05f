using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Units;

namespace Skyline.Presentation.Cameras;

/// <summary>Tells a jump, which ends where it began, from the falls, leaps and flights in which the player looks for the ground.</summary>
internal sealed class JumpDetector
{
    /// <summary>Metres. Whoever rises higher wants to see where he comes down.</summary>
    private const float HighestJump = 10f;

    /// <summary>Metres by which a jump may end lower than it began.</summary>
    private const float DeepestStep = 1.5f;

    private float _groundHeight;
    private bool _canBeJump;

    public bool IsOnGround { get; private set; }

    /// <summary>A swing that begins in mid-air is no jump any more. One from the ground begins with a jump.</summary>
    public void BeginSwing() => _canBeJump &= IsOnGround;

    /// <summary>Call once a frame; returns whether the player is in the middle of a jump.</summary>
    public bool Update(IUnit? player, CameraType mode)
    {
        IsOnGround = false;
        if (player is not { IsExist: true } || mode is CameraType.GameClimb or CameraType.WallHanging or CameraType.Gliding)
        {
            _canBeJump = false;
            return false;
        }

        var position = player.Body.Position;
        if (player.State.IsOnGround)
        {
            IsOnGround = true;
            _groundHeight = position.Y;

            // In a fight the camera stands higher than in the air, and has nothing to rise for.
            _canBeJump = !player.State.InBattle.Value;
            return false;
        }

        var rise = position.Y - _groundHeight;
        _canBeJump = _canBeJump && rise is > 0f and < HighestJump && IsGroundBelow(new Ray(position, -Maths.Up), rise + DeepestStep);
        return _canBeJump;
    }

    private static bool IsGroundBelow(Ray ray, float distance) => Runtime.Current.Physics.Raycast(
        ray, distance, Runtime.Current.Cameras.ObstacleLayers, out _, withTriggers: false);
}
