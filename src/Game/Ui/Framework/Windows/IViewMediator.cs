namespace Skyline.Ui.Framework.Windows;

/// <summary>The service that owns a window's behaviour: it answers its commands and fills its view model.</summary>
public interface IViewMediator
{
    void Enable();

    void Disable();
}
