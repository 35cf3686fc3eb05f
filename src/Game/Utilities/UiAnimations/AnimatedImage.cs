/*
 * Captures the target's resting scale on creation and turns the control's press, release and
 * pointer exit into calls of SetPressed. SetPressed starts a real-time lerp on the UiSettings
 * singleton, which also supplies the curves, the durations and the scale to add.
 */
using System.Collections;
using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;
using Skyline.Utilities.Coroutines;

namespace Skyline.Utilities.UiAnimations;

/// <summary>Makes an object swell while the control on this object is pressed.</summary>
public sealed class AnimatedImage : Component
{
    private IEnumerator? _animation;
    private Vector3 _startScale;
    private bool _isPressed;

    public required SceneObject Target { get; init; }

    /// <summary>Presses are ignored until the button's view sets this.</summary>
    public bool IsInteractable { get; set; }

    /// <summary>Animates from the current scale toward the pressed or the resting one.</summary>
    public void SetPressed(bool isPressed)
    {
        // Also drops the second of two equal events, such as a release after the pointer has
        // already left.
        if (!IsInteractable || isPressed == _isPressed)
        {
            return;
        }

        _isPressed = isPressed;
        var settings = UiSettings.Instance ?? throw new InvalidOperationException($"{this} needs {nameof(UiSettings)} in the scene.");
        // Starting from the current scale lets a release interrupt a press without a jump. The
        // goal is derived from the resting scale, so repeated presses don't add up.
        var (from, to) = (Target.LocalScale, isPressed ? _startScale + settings.ScaleDlt : _startScale);
        var (curve, duration) = isPressed
            ? (settings.TouchImageLerp, settings.TouchAnimationDuration)
            : (settings.TouchUpImageLerp, settings.TouchUpAnimationDuration);
        // Otherwise two animations would write the scale at the same time.
        settings.StopCoroutine(_animation);
        _animation = CoroutineExtention.StartLerp(
            duration, t => Target.LocalScale = Vector3.Lerp(from, to, Math.Clamp(curve.Evaluate(t), 0f, 1f)), useRealtime: true);
        settings.StartCoroutine(_animation);
    }

    protected override void OnCreated()
    {
        _startScale = Target.LocalScale;
        var control = Object.Require<Control>();
        control.Pressed += () => SetPressed(true);
        control.Released += () => SetPressed(false);
        control.PointerExited += () => SetPressed(false);
    }
}
