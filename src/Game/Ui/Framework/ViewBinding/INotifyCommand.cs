namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>A command with one argument.</summary>
public interface INotifyCommand<T> : ICommand
{
    void Execute(T parameter);

    /// <summary>Adds a listener; one that listens already moves to the end.</summary>
    void AddListener(Action<T> callback);

    void RemoveListener(Action<T> callback);
}

/// <summary>A command with two arguments.</summary>
public interface INotifyCommand<T1, T2> : ICommand
{
    void Execute(T1 parameter1, T2 parameter2);

    /// <summary>Adds a listener; one that listens already moves to the end.</summary>
    void AddListener(Action<T1, T2> callback);

    void RemoveListener(Action<T1, T2> callback);
}

/// <summary>A command with three arguments.</summary>
public interface INotifyCommand<T1, T2, T3> : ICommand
{
    void Execute(T1 parameter1, T2 parameter2, T3 parameter3);

    /// <summary>Adds a listener; one that listens already moves to the end.</summary>
    void AddListener(Action<T1, T2, T3> callback);

    void RemoveListener(Action<T1, T2, T3> callback);
}

/// <summary>A command with four arguments.</summary>
public interface INotifyCommand<T1, T2, T3, T4> : ICommand
{
    void Execute(T1 parameter1, T2 parameter2, T3 parameter3, T4 parameter4);

    /// <summary>Adds a listener; one that listens already moves to the end.</summary>
    void AddListener(Action<T1, T2, T3, T4> callback);

    void RemoveListener(Action<T1, T2, T3, T4> callback);
}
