using Skyline.Engine.Ui.Controls;

namespace Skyline.Ui.Hud.SkillButtons;

/// <summary>Reports a press on every frame while it is held, and one release when the pointer lifts or slides off.</summary>
public sealed class SkillInputButton : Control
{
    private bool _pressed;
    private bool _isReported;

    public SkillInputButton() => PointerExited += PointerUp;

    public event Action? OnPress;

    public event Action? OnRelease;

    /// <summary>Ends the press, if there is one.</summary>
    public void PointerUp()
    {
        if (!_pressed)
        {
            return;
        }

        // A click shorter than a frame has not been reported yet.
        if (!_isReported)
        {
            OnPress?.Invoke();
        }

        _pressed = false;
        OnRelease?.Invoke();
    }

    protected override void OnPressed(Pointer? pointer)
    {
        _pressed = true;
        _isReported = false;
    }

    protected override void OnReleased(Pointer? pointer) => PointerUp();

    protected override void OnFrame()
    {
        if (_pressed)
        {
            _isReported = true;
            OnPress?.Invoke();
        }
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        PointerUp();
    }
}
