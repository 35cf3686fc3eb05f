namespace Skyline.Guidance.Actions;

/// <summary>Tells when a window may open by itself: one at a time, while the player stands about with nothing to do.</summary>
public interface IQuietMoments
{
    bool IsNow { get; }

    /// <summary>Keeps an action for the next quiet moment, in place of an earlier one of its type.</summary>
    void Postpone<T>() where T : class, ITriggerableAction;
}
