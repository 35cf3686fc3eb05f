using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.World.Cars.Parts;

/// <summary>Rolls a car's wheels by its speed, and steers them.</summary>
public sealed class WheelRotator(SceneObject[] wheelsForSpeed, SceneObject[] wheelsForTurn) : Component
{
    private CarState _carState = null!;
    private CarConfiguration _configuration = null!;
    private float _roll;
    private float _fromAngle;
    private float _targetAngle;
    private float _progress = 1f;

    private float Angle => float.Lerp(_fromAngle, _targetAngle, _progress);

    public void Initialize(CarState state, CarConfiguration configuration)
    {
        _carState = state;
        _configuration = configuration;
    }

    public void TurnLeft() => Steer(from: 0f, to: -_configuration.MaxDegreesWheelRotation);

    public void TurnRight() => Steer(from: 0f, to: _configuration.MaxDegreesWheelRotation);

    public void TurnBack() => Steer(from: Angle, to: 0f);

    public void UpdateRotation()
    {
        var seconds = Runtime.Clock.FrameTime;
        if (_carState.Velocity != 0f)
        {
            _roll = Maths.Repeat360(_roll + seconds * _carState.Velocity / _configuration.WheelRadius * Maths.RadiansToDegrees);
            Rotate(wheelsForSpeed, Maths.Euler(_roll, 0f, 0f));
        }

        if (_progress < 1f)
        {
            _progress = MathF.Min(1f, _progress + _configuration.TurnSpeed * seconds);
            Rotate(wheelsForTurn, Maths.Euler(0f, Angle, 0f));
        }
    }

    private static void Rotate(SceneObject[] wheels, Quaternion rotation)
    {
        foreach (var wheel in wheels)
        {
            wheel.LocalRotation = rotation;
        }
    }

    private void Steer(float from, float to)
    {
        _fromAngle = from;
        _targetAngle = to;
        _progress = 0f;
    }
}
