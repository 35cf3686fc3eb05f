namespace Skyline.Utilities.Transitions;

/// <summary>Turns what is observed, such as a speed, into the pace of a change.</summary>
public interface IFloatTransition
{
    float GetCurrentAcceleration(float deltaTime, float observedParameter);
}
