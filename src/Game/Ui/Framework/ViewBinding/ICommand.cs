namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>What binding needs of a command.</summary>
public interface ICommand
{
    void AddListener(ICommandBindTarget target);

    void RemoveListener(ICommandBindTarget target);
}
