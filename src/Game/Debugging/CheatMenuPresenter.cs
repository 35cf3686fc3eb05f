using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Debugging;
using Skyline.Engine.Input;

namespace Skyline.Debugging;

/// <summary>Opens and closes the debug panel. It reads the key itself, because the game's actions are off in menus.</summary>
public sealed class CheatMenuPresenter(Runtime runtime, DebugPanel panel) : ITick
{
    public const Key ShowAction = Key.F1;

    public void Tick()
    {
        if (runtime.Input.WasPressed(ShowAction))
        {
            panel.IsVisible = !panel.IsVisible;
        }
    }
}
