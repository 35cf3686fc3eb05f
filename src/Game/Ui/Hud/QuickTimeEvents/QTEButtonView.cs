using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Input;

namespace Skyline.Ui.Hud.QuickTimeEvents;

/// <summary>Shows a quick-time button, and reports what the pointer, keys and gamepad do with it.</summary>
public sealed class QTEButtonView : ComponentViewBase<QTEButtonViewModel>
{
    /// <summary>Real seconds after which a press counts as a hold.</summary>
    private const float HoldDelay = 0.25f;

    private KeyboardInputConfig _bindings = null!;
    private KeyboardInputControl[] _controls = [];
    private double _pressTime;
    private QTEButtonState _state = QTEButtonState.Release;
    private bool _isPointerDown;

    public required Element RectTransform { get; init; }

    public required Image IconImage { get; init; }

    public required InputGlyph Glyph { get; init; }

    public required SceneObject TapHint { get; init; }

    public required SceneObject TapActiveAnimations { get; init; }

    /// <summary>Shown on a button that is held, until its step ends.</summary>
    public required SceneObject HoldHint { get; init; }

    public required ElementGroup CanvasGroup { get; init; }

    public required Image ProgressImage { get; init; }

    public required Button ClickButton { get; init; }

    public required UiAnimator Animator { get; init; }

    public required UiClip PressAnimation { get; init; }

    public required UiClip SuccessAnimation { get; init; }

    public required UiClip FailAnimation { get; init; }

    public bool IsActiveTap
    {
        set => TapHint.IsActive = TapActiveAnimations.IsActive = value;
    }

    public Sprite? Icon
    {
        set => IconImage.Sprite = value;
    }

    public string InputAction
    {
        set
        {
            _controls = _bindings.GetControls(value);
            Glyph.Actions = [value];
        }
    }

    public Vector2 Position
    {
        set => RectTransform.AnchoredPosition = value;
    }

    public float Progress
    {
        set => ProgressImage.Fill = value;
    }

    public float Visibility
    {
        set => CanvasGroup.Opacity = value;
    }

    private bool IsFinished { get; set; }

    [Inject]
    public void Construct(KeyboardInputConfig bindings) => _bindings = bindings;

    public void PlayFinalAnimation(bool isSuccess)
    {
        IsFinished = true;
        HoldHint.IsActive = false;
        Animator.Play((isSuccess ? SuccessAnimation : FailAnimation).Name);
    }

    protected override void OnBind()
    {
        HoldHint.IsActive = !ViewModel.IsActiveTap.Value;
        ClickButton.Clicked += ViewModel.Click.Execute;
        ClickButton.Pressed += () => _isPointerDown = true;
        ClickButton.Released += () => _isPointerDown = false;
        ClickButton.PointerExited += () => _isPointerDown = false;
    }

    protected override void OnFrame()
    {
        // The keys that work a menu must not fill the button behind it.
        if (IsFinished || Runtime.Clock.TimeScale == 0f)
        {
            return;
        }

        var (isDown, wasPressed) = (_isPointerDown, false);
        foreach (var control in _controls)
        {
            isDown |= control.IsDown(Runtime.Input);
            wasPressed |= control.WasPressed(Runtime.Input);
        }

        UpdateState(isDown);
        if (wasPressed)
        {
            Animator.Play(PressAnimation.Name);
            ViewModel.Click.Execute();
        }
    }

    private void UpdateState(bool isDown)
    {
        var now = Runtime.Clock.UnscaledTime;
        _pressTime = _state == QTEButtonState.Release ? now : _pressTime;
        var state = !isDown ? QTEButtonState.Release : now - _pressTime < HoldDelay ? QTEButtonState.Press : QTEButtonState.Hold;
        if (state != _state)
        {
            ViewModel.SetButtonState.Execute(_state = state);
        }
    }
}
