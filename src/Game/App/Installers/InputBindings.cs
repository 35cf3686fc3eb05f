using Skyline.Debugging.Replay;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Cameras;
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

        bindings.Bind<RotationInput>().AsInterfacesAndSelf();
    }

    /// <summary>Follows right after the live input, whose place in the frame a replay takes.</summary>
    public static void BindInputReplay(this Bindings bindings)
    {
        bindings.Bind<MissionRestarter>().AsSelf();
        bindings.Bind<InputRecorder>().AsInterfaces();
        bindings.Bind<ReplayService>().AsInterfaces();

        // Ticks after the replay as it does after the live input, so that a button draws the same random numbers in both.
        bindings.Bind<Lockstep>().AsInterfacesAndSelf();
    }
}
