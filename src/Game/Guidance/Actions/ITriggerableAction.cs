namespace Skyline.Guidance.Actions;

/// <summary>An action that runs on a game trigger; instantiated for each run.</summary>
public interface ITriggerableAction
{
    /// <summary>Higher priorities run first.</summary>
    int Priority { get; }

    /// <summary>Ends when the action is over, such as when its window is closed.</summary>
    Task Trigger();
}
