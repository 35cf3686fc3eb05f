using Skyline.Engine.Core;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Presentation.Input;
using Skyline.Utilities;

namespace Skyline.Services.Reporting.Gameplay;

/// <summary>Reports how long the buttons are pressed.</summary>
public sealed class UiInputAnalyticService(Runtime runtime, IInputManager inputManager, IGameFeaturesConfiguration features)
    : INeedInitialize, IDisposable
{
    private readonly Dictionary<string, (int PressTime, bool IsHold)> _actions = [];

    public void Initialize() => inputManager.States.OnSetState += OnButton;

    public void Dispose() => inputManager.States.OnSetState -= OnButton;

    private void OnButton(string action, ButtonState state, float duration)
    {
        if (!features.CollectUiInputAnalytic)
        {
            return;
        }

        var (now, (pressTime, isHold)) = (AnalyticUtility.Milliseconds(runtime.Clock), _actions.GetValueOrDefault(action));
        switch (state)
        {
            case ButtonState.Press:
                _actions[action] = (now, false);
                break;
            case ButtonState.Hold:
                _actions[action] = (pressTime, true);
                break;
            case ButtonState.Release when features.UiInputAnalyticButtonNames is var names && (names.Count == 0 || names.Contains(action)):
                Analytics.SendAttributionEvent("ButtonPressed", new Dictionary<string, object?>
                {
                    ["Name"] = action, ["Duration"] = (float)(now - pressTime), ["ActionType"] = isHold ? "Hold" : "Tap",
                });
                break;
        }
    }
}
