/*
 * Executes the show or hide command of the fade popup, then waits for the given seconds. The wait
 * does not watch the popup, so the duration has to cover the fade if the next step relies on it.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;

namespace Skyline.World.Interaction.Actions;

/// <summary>Fades the screen out or in, and waits for some seconds.</summary>
public sealed class SetActiveFadeScreenAction(bool show, float duration) : InitializedAction
{
    private CinematicFadePopupModel _fadeScreen = null!;

    public override Task Invoke(CancellationToken token)
    {
        (show ? _fadeScreen.TryShow : _fadeScreen.Hide).Execute(null);
        return Tasks.Delay(duration, token);
    }

    protected override void OnInitialize(Container container) =>
        _fadeScreen = container.Resolve<IWindowProvider>().GetPopup<CinematicFadePopupModel>(asSingle: true);
}
