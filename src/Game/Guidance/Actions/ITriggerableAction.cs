namespace Skyline.Guidance.Actions;

/// <summary>Something that is shown or done at a moment of the game; made anew each time.</summary>
public interface ITriggerableAction
{
    /// <summary>Larger ones run earlier.</summary>
    int Priority { get; }

    /// <summary>Ends when the action is over, such as when its window is closed.</summary>
    Task Trigger();
}
