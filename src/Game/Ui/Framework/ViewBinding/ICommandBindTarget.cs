namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>The method of a view that runs with a command.</summary>
public interface ICommandBindTarget
{
    object Owner { get; }

    string CommandName { get; }

    /// <summary>Calls the method with the command's arguments.</summary>
    Delegate Delegate { get; }
}
