using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Input;
using Skyline.Engine.Ui.Controls;
using Skyline.Play.Tests.Hud;
using Skyline.Presentation.Input;

namespace Skyline.Play.Tests.Endurance;

/// <summary>Somebody who presses everything at any moment, and clicks what windows show.</summary>
internal sealed class WildInput(IInputFocus focus, Random random)
{
    /// <summary>Without the developer tools' keys.</summary>
    private static readonly Key[] Keys = [.. Enum.GetValues<Key>().Where(static key => key is < Key.F1 or > Key.F12)];

    private static InputSystem Input => Runtime.Current.Input;

    public static void LetGo()
    {
        Input.ReleaseAll();
        Input.LeftStick = Input.RightStick = Vector2.Zero;
    }

    /// <summary>Call it once a frame.</summary>
    public void Act()
    {
        DisarmLeaving();
        switch (random.Next(40))
        {
            case < 3:
                Input.Set(Pick(Enum.GetValues<PadButton>()), true);
                break;
            case < 5:
                Input.Set(Pick(Keys), random.Next(2) == 0);
                break;
            case 5:
                Input.Set(Pick(Enum.GetValues<MouseButton>()), true);
                break;
            case 6 or 7:
                Input.LeftStick = Tilt();
                break;
            case 8:
                Input.RightStick = Tilt();
                break;
            case 9 when !focus.IsCaptured && HudDriver.Shown<Control>() is [_, ..] controls:
                HudDriver.PointAt(Pick(controls));
                Input.Set(MouseButton.Left, true);
                break;
            case < 13:
                Input.ReleaseAll();
                break;
        }
    }

    /// <summary>Leaving the game would end the test.</summary>
    private static void DisarmLeaving()
    {
        foreach (var button in HudDriver.Shown<Button>().Where(static button => button.Object.Name == "Leave"))
        {
            button.IsInteractable = false;
        }
    }

    private Vector2 Tilt() => random.Next(4) == 0 ? Vector2.Zero : new(random.NextSingle() * 2f - 1f, random.NextSingle() * 2f - 1f);

    private T Pick<T>(T[] things) => things[random.Next(things.Length)];
}
