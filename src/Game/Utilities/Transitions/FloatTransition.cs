using Skyline.Engine.Core.Numerics;

namespace Skyline.Utilities.Transitions;

/// <summary>Reads a rate of change from a curve, by the distance between the observed value and the transition's progress.</summary>
public sealed class FloatTransition(FloatTransitionSettings settings) : IFloatTransition
{
    private float _transitionAcceleration;

    public float GetCurrentAcceleration(float deltaTime, float observedParameter)
    {
        var acceleration = GetTransitionAcceleration(GetNormalizedParameter(observedParameter));
        var pace = acceleration * settings.TransitionAccelerationSpeed;
        _transitionAcceleration = Maths.MoveTowards(0f, acceleration, pace * deltaTime);
        return pace;
    }

    /// <summary>The size of a value as a share of the full scale, 0..1.</summary>
    public float GetNormalizedParameter(float observedParameter) =>
        Math.Clamp(MathF.Abs(observedParameter) / settings.MaxObservedValue, 0f, 1f);

    public float GetTransitionAcceleration(float targetAcceleration) =>
        settings.AccelerationCurve.Evaluate(MathF.Abs(targetAcceleration - _transitionAcceleration)) + 1f;
}
