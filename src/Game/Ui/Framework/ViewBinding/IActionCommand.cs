namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>A command without arguments.</summary>
public interface IActionCommand : ICommand
{
    event Action? OnExecuted;

    bool HasListeners { get; }

    void Execute();

    /// <summary>Adds a listener; one that listens already moves to the end.</summary>
    void AddListener(Action callback);

    void RemoveListener(Action callback);
}
