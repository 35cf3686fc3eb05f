using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Input;

namespace Skyline.App.Installers;

/// <summary>Binds the player's input.</summary>
public static class InputBindings
{
    public static void BindPlayerInput(this Bindings bindings, PlayerInputSettings settings)
    {
        bindings.BindInstance(settings.KeyboardConfig).AsSelf();
        bindings.Bind<PlayerInputActivator>().AsInterfacesAndSelf();
        bindings.Bind<InputFocus>().AsInterfaces();
        if (settings.InputType == InputType.KEYBOARD)
        {
            bindings.Bind<KeyboardInputManager>().AsInterfaces();
        }
        else
        {
            bindings.Bind<ScreenInputManager>().AsInterfaces();
        }
    }
}
