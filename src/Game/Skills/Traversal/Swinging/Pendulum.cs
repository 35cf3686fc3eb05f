using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Skills.Traversal.Jumping;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Swinging;

/// <inheritdoc cref="IPendulum"/>
public sealed class Pendulum(PendulumSettings settings) : IPendulum
{
    /// <summary>A strand without length has no direction, and would pull without end.</summary>
    private const float ShortestRope = 1f;

    private IUnit _unit = null!;
    private SwingDebugSettings _swingDebugSettings = null!;
    private LayerMask _obstacles;
    private Vector3 _pivotPosition;
    private float _startRopeLength;
    private float _targetRopeLength;
    private float _calculatedRopeLength;
    private float _currentRopeLength;
    private float _startSwingAngle;
    private Vector3 _currentVelocity;
    private Vector3 _interpolatedVelocity;
    private bool _hasTurnedUpward;

    public float Angle { get; private set; }

    public Vector3 CurrentStatePosition { get; private set; }

    private Vector3 ToPivot => _pivotPosition - CurrentStatePosition;

    public void Initialize(IUnit unit, Vector3 pivotPosition, SwingDebugSettings swingDebugSettings)
    {
        _unit = unit;
        _pivotPosition = pivotPosition;
        _swingDebugSettings = swingDebugSettings;
        _obstacles = ((Movement.ILayersConfig)unit.Movement.Settings).NotFlyableLayer;
        CurrentStatePosition = unit.Body.Position;
        _startRopeLength = _calculatedRopeLength = _currentRopeLength = MathF.Max(ToPivot.Length(), ShortestRope);
        _targetRopeLength = MathF.Max(FindTargetRopeLength(), ShortestRope);
        _currentVelocity = _interpolatedVelocity = unit.Body.Velocity;
        Angle = _startSwingAngle = CalculateSwingAngle(_currentVelocity.Normalized());
    }

    public void CalculateForces(float deltaTime, Vector3 stickInput)
    {
        Angle = CalculateSwingAngle(_currentVelocity.Normalized());
        _currentVelocity += settings.Gravity * (settings.Mass * deltaTime);
        if (_swingDebugSettings.ApplyTensionForce && Rope.IsTaut(ToPivot - _currentVelocity * deltaTime, _currentRopeLength))
        {
            var tension = Rope.GetTension(ToPivot, _currentRopeLength, settings.Gravity * settings.Mass, settings.Mass, _currentVelocity);
            _currentVelocity += ToPivot.Normalized() * (tension * settings.GetTensionPower(Angle) * deltaTime);
        }

        if (_swingDebugSettings.ApplyBuildingForce && _unit.Body.Transform is { } body)
        {
            PushFromWall(deltaTime, Quaternion.CreateFromAxisAngle(Maths.Up, -MathF.PI / 4f), body.Right);
            PushFromWall(deltaTime, Quaternion.CreateFromAxisAngle(Maths.Up, MathF.PI / 4f), -body.Right);
        }

        _currentVelocity += stickInput.Flat() * (settings.StickImpactPower * deltaTime);
        _unit.Body.Velocity = _currentVelocity;
    }

    public void UpdatePosition(float deltaTime, Vector3 cameraDirection, Vector3 stickInput)
    {
        if (_swingDebugSettings.ApplyFloorForce)
        {
            TryApplyFloorForce(deltaTime);
        }

        var direction = stickInput.IsZero() ? cameraDirection : stickInput;
        _currentVelocity = _currentVelocity.TurnedToward(direction, settings.CameraImpactPower * deltaTime);
        if (_currentVelocity.Length() > settings.VelocityLimit)
        {
            _currentVelocity = _currentVelocity.Normalized() * settings.VelocityLimit;
        }

        var kept = 1f - MathF.Exp(-settings.VelocityChangeSpeed * deltaTime);
        _interpolatedVelocity = Vector3.Lerp(_currentVelocity, _interpolatedVelocity, kept);
        var next = CurrentStatePosition + _interpolatedVelocity * deltaTime;
        _unit.Body.ForceMoveTo(Rope.GetPointOnLine(_pivotPosition, next, _currentRopeLength));

        // Walls may have stopped the body; without them the swing would go on behind the wall.
        CurrentStatePosition = _unit.Body.Position;

        if (_swingDebugSettings.UpdateRopeLength)
        {
            TryUpdateRopeLength();
        }
    }

    /// <summary>Short enough for the lowest point of the swing to stay above the ground.</summary>
    private float FindTargetRopeLength()
    {
        var down = new Ray(CurrentStatePosition, -Maths.Up);
        var isNearGround = _unit.Detector.HasRayHit(down, ToPivot.Flat().Length(), _obstacles, out var ground);
        return (isNearGround ? _pivotPosition.Y - ground.Point.Y : _startRopeLength) - settings.RopeMinimalCutLength;
    }

    private float CalculateSwingAngle(Vector3 direction)
    {
        var rope = ToPivot.Normalized();
        var side = Vector3.Cross(direction, rope).Normalized();
        var along = Vector3.Cross(rope, side).Normalized();
        var up = Maths.ProjectOnPlane(Maths.Up, side);
        var angle = Maths.Angle(rope, up);
        return Vector3.Dot(along, up) < 0f ? -angle : angle;
    }

    private void PushFromWall(float deltaTime, Quaternion look, Vector3 away)
    {
        var body = _unit.Body;
        var ray = new Ray(body.Position, Vector3.Transform(body.Forward, look));
        if (!_unit.Detector.HasRayHit(ray, settings.BuildingDetectDistance, _obstacles, out var wall))
        {
            return;
        }

        var angle = Maths.SignedAngle(body.Forward.Flat(), -wall.Normal.Flat(), Maths.Up);
        var push = settings.BuildingReverseForce(Vector3.Distance(wall.Point, body.Position), _currentVelocity.Length(), angle);
        _currentVelocity += away * (push * deltaTime);
    }

    /// <summary>The strand follows its planned length, unless ground comes near on the way down.</summary>
    private void TryApplyFloorForce(float deltaTime)
    {
        // Past its lowest point the unit sinks for some frames, as the strand is let out: pulled in again, it would hop up.
        _hasTurnedUpward |= _interpolatedVelocity.Y < 0f && _currentVelocity.Y >= 0f;
        var goal = _calculatedRopeLength;
        if (!_hasTurnedUpward
            && _currentVelocity.Y < 0f
            && _unit.Body.Transform is { } body
            && _unit.Detector.HasRayHit(new Ray(body.Position, -body.Up), settings.FloorDetectDistance, _obstacles, out var floor))
        {
            var clearance = Vector3.Distance(_pivotPosition, floor.Point + Maths.Up * settings.FloorDetectDistance);
            goal = Maths.Lerp(goal, clearance, settings.FloorReverseForce(Vector3.Distance(floor.Point, body.Position)));
        }

        _currentRopeLength = Maths.MoveTowards(_currentRopeLength, goal, settings.RopeLenghtChangeSpeed * deltaTime);
    }

    private void TryUpdateRopeLength()
    {
        if (_targetRopeLength < _calculatedRopeLength)
        {
            var share = _startSwingAngle == 0f ? 1f : (1f - (Angle + 30f) / _startSwingAngle) * 1.2f;
            _calculatedRopeLength = Maths.Lerp(_startRopeLength, _targetRopeLength, share);
        }
    }
}
