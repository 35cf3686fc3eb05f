using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;
using Skyline.Presentation.Input;

namespace Skyline.Ui.Hud.Input;

/// <summary>Clicks the button on its object when a key of an action is pressed; a hidden or covered button has no key.</summary>
public sealed class ButtonShortcut : Component
{
    private KeyboardInputControl[] _controls = [];
    private Button _button = null!;

    public required string Action { get; init; }

    /// <summary>Gets the key only if no other button has taken it in this frame.</summary>
    public bool IsFallback { get; init; }

    [Inject]
    public void Construct(KeyboardInputConfig bindings) => _controls = bindings.GetControls(Action);

    protected override void OnCreated() => _button = Object.Require<Button>();

    protected override void OnFrame()
    {
        if (!IsFallback)
        {
            ClickIfPressed();
        }
    }

    protected override void OnLateFrame()
    {
        if (IsFallback)
        {
            ClickIfPressed();
        }
    }

    private void ClickIfPressed()
    {
        foreach (var control in _controls)
        {
            if (control.WasPressed(Runtime.Input) && Runtime.Ui.IsReachable(_button))
            {
                control.Consume(Runtime.Input);
                _button.Click();
                return;
            }
        }
    }
}
