namespace Skyline.Guidance.Actions;

/// <summary>Opens windows that can wait, one by one, while the player stands about with nothing to do.</summary>
public interface IQuietMoments
{
    /// <summary>Keeps an action for the next quiet moment, in place of an earlier one of its type.</summary>
    void Postpone<T>() where T : class, ITriggerableAction;
}
