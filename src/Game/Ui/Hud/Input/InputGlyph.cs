using Skyline.Engine.Core.Injection;
using Skyline.Engine.Input;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Input;

namespace Skyline.Ui.Hud.Input;

/// <summary>Shows the key or button of an action for the device that was used last.</summary>
public abstract class InputGlyph : Component
{
    private KeyboardInputConfig _bindings = null!;
    private IReadOnlyList<string> _actions = [];
    private InputDeviceKind? _shownDevice;
    private string? _shownLabels;

    /// <summary>The first of these that is bound on the current device is shown.</summary>
    public IReadOnlyList<string> Actions
    {
        get => _actions;
        set
        {
            _actions = value;
            _shownDevice = null;
        }
    }

    [Inject]
    public void Construct(KeyboardInputConfig bindings) => _bindings = bindings;

    /// <summary>Shows a binding, or nothing for null.</summary>
    protected abstract void Show(KeyboardInputControl? control);

    protected override void OnLateFrame()
    {
        if (_shownDevice != Runtime.Input.LastDevice || _shownLabels != Runtime.Input.KeyLabels)
        {
            _shownDevice = Runtime.Input.LastDevice;
            _shownLabels = Runtime.Input.KeyLabels;
            Show(_actions.SelectMany(_bindings.GetControls).FirstOrDefault(control => control.Device == _shownDevice));
        }
    }
}
