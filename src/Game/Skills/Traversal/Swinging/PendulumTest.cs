using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Skills.Traversal.Swinging;

/// <summary>Debug aid: a bare pendulum between two objects, to inspect tension without other forces.</summary>
public sealed class PendulumTest : Component
{
    private const float StepTime = 0.01f;
    private const float Gravity = 9.81f;

    private Vector3? _bobStartingPosition;
    private float _ropeLength;
    private float _accumulator;
    private Vector3 _currentVelocity;
    private Vector3 _currentStatePosition;
    private Vector3 _previousStatePosition;

    public required SceneObject Pivot { get; init; }

    public required SceneObject Bob { get; init; }

    public float TensionPower { get; set; } = 1f;

    /// <summary>Metres a second with which the bob sets out ahead.</summary>
    public float BeginForce { get; set; }

    public float Mass { get; set; } = 1f;

    public void ResetPendulumPosition()
    {
        if (_bobStartingPosition is { } start)
        {
            MoveBob(start);
        }
        else
        {
            PendulumInit();
        }
    }

    public void ResetPendulumForces()
    {
        _currentVelocity = Bob.Forward * BeginForce;
        MoveBob(Bob.Position);
    }

    protected override void OnEnabled()
    {
        _bobStartingPosition = Bob.Position;
        PendulumInit();
    }

    protected override void OnFrame()
    {
        for (_accumulator += Runtime.Clock.FrameTime; _accumulator >= StepTime; _accumulator -= StepTime)
        {
            _previousStatePosition = _currentStatePosition;
            _currentStatePosition = PendulumUpdate(_currentStatePosition);
        }

        Bob.Position = Vector3.Lerp(_previousStatePosition, _currentStatePosition, _accumulator / StepTime);
    }

    private void PendulumInit()
    {
        _ropeLength = Vector3.Distance(Pivot.Position, Bob.Position);
        ResetPendulumForces();
    }

    private void MoveBob(Vector3 position) => Bob.Position = _previousStatePosition = _currentStatePosition = position;

    private Vector3 PendulumUpdate(Vector3 position)
    {
        var weight = -Maths.Up * (Gravity * Mass);
        var rope = Pivot.Position - position;
        _currentVelocity += weight * StepTime;
        if (_ropeLength > 0f && Rope.IsTaut(rope - _currentVelocity * StepTime, _ropeLength))
        {
            var tension = Rope.GetTension(rope, _ropeLength, weight, Mass, _currentVelocity);
            _currentVelocity += rope.Normalized() * (tension * TensionPower * StepTime);
        }

        return Rope.GetPointOnLine(Pivot.Position, position + _currentVelocity * StepTime, _ropeLength);
    }
}
