/*
 * Turns a unit about the vertical axis by the X of an input function that is read each frame.
 * Enter stores the function and the speed, and Play loops until Exit, which Interrupt also calls,
 * clears _isRunning or the body has no transform.
 */
using System.Collections;
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;

namespace Skyline.Skills.Framework.States;

/// <summary>Lets a stick turn the unit, at so many degrees a second, until the skill leaves the state.</summary>
public sealed class RotateUnitState(IUnit unit) : BaseSkillState(unit), IPayloadState<Func<Vector2>, float>
{
    private Func<Vector2> _inputProvider = static () => default;
    private float _rotationSpeed;
    private bool _isRunning;

    public void Enter(Func<Vector2> inputProvider, float rotationSpeed)
    {
        _inputProvider = inputProvider;
        _rotationSpeed = rotationSpeed;
    }

    public override void Exit() => _isRunning = false;

    public override IEnumerator Play()
    {
        _isRunning = true;
        while (_isRunning && Unit.Body.Transform is { } body)
        {
            // Frame time keeps the speed independent of the frame rate: 90 degrees a second at
            // full stick and 0.02 seconds give 1.8 degrees.
            var angle = _rotationSpeed * _inputProvider().X * Runtime.Current.Clock.FrameTime;
            body.Rotation *= Quaternion.CreateFromAxisAngle(Maths.Up, angle * Maths.DegreesToRadians);
            yield return null;
        }
    }
}
