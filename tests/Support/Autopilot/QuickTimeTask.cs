using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Reactive;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.QuickTimeEvents;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Taps and holds what the quick-time buttons ask for, as fast as an unhurried player.</summary>
internal sealed class QuickTimeTask(GameDriver game) : IAutopilotTask
{
    private const double TapsPerSecond = 3;

    public bool IsDue => Buttons.Count > 0;

    private IReactiveCollection<QTEButtonViewModel> Buttons =>
        field ??= game.Service<IPopupProvider>().Get<QuickTimeEventsPopupViewModel>().Buttons;

    public IEnumerator Play()
    {
        var runtime = Runtime.Current;
        while (true)
        {
            foreach (var button in Buttons)
            {
                var isDown = game.Hero.State.IsCinematicPlaying
                    && (!button.IsActiveTap.Value || runtime.Clock.UnscaledTime * TapsPerSecond % 1 < 0.5);
                var controls = game.Service<KeyboardInputConfig>().GetControls(button.InputAction.Value);
                runtime.Input.Set(controls.First(static control => control.Pad is not null).Pad!.Value, isDown);
            }

            yield return null;
        }
    }
}
