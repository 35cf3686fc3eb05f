using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Battle;

namespace Skyline.Guidance.Actions;

/// <summary>Shows the progress toward the next hero during play, and goes back to it.</summary>
public sealed class ShowHeroUnlockProgress(IWindowProvider windowProvider, IUINavigator navigator) : ITriggerableAction
{
    public int Priority => 0;

    public async Task Trigger()
    {
        await new ShowHeroUnlockScreen(windowProvider, navigator).Trigger();
        navigator.Show<BattleScreenViewModel>();
    }
}
