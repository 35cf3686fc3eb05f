using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Tutorials;
using Skyline.Ui.Unlocks;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Presses whatever the tutorial's arrow points at, unless that would interrupt play.</summary>
internal sealed class TutorialTask(GameDriver game) : IAutopilotTask
{
    private TutorialPopupView? _popup;

    public bool IsDue => game.PlaysTutorials && !game.HasControl && (IsPointing || Window == nameof(UnlockFeatureViewMediator));

    private bool IsPointing => (_popup ??= Runtime.Current.Scenes.Find<TutorialPopupView>())?.Arrow.Content.IsRunning == true;

    private string Window => game.Service<IViewInfoProvider>().GetCurrentViewName();

    public IEnumerator Play()
    {
        yield return Wait.RealSeconds(0.4f);
        yield return GamepadBot.Tap(game.Service<IInputFocus>().IsPlaying ? PadButton.Select : PadButton.South);
    }
}
