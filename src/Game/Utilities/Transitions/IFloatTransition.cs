namespace Skyline.Utilities.Transitions;

/// <summary>Maps an observed parameter, such as speed, to a rate of change.</summary>
public interface IFloatTransition
{
    float GetCurrentAcceleration(float deltaTime, float observedParameter);
}
