namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>Lets a method of the view run whenever the view model executes a command.</summary>
public sealed class CommandConnection(ICommand command, ICommandBindTarget commandTarget) : IBindingConnection
{
    public void Bind() => command.AddListener(commandTarget);

    public void UnBind() => command.RemoveListener(commandTarget);
}
