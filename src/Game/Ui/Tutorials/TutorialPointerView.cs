using Skyline.Engine.Core;
using Skyline.Engine.Input;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Tutorials;

/// <summary>A pointer that follows its target, and shows only while the player can press that target.</summary>
public abstract class TutorialPointerView<T> : ComponentViewBase<T> where T : class, IViewModel
{
    /// <summary>Everything that is drawn.</summary>
    public required Element Content { get; init; }

    public bool IsVisible
    {
        get;
        set
        {
            field = value;
            Content.Object.IsActive &= IsKept;
        }
    }

    public Control? Target { get; protected set; }

    protected bool CanPressTarget => IsVisible && Target is { IsAlive: true } && Runtime.Ui.IsReachable(Target);

    /// <summary>Whether it stays while its target can't be pressed.</summary>
    protected virtual bool IsKept => false;

    /// <summary>Takes the target's rectangle, as <see cref="Measure"/> gives it.</summary>
    protected abstract void Place(Rect target);

    protected override void OnLateFrame()
    {
        // A shade over a window that covers the target would leave nothing to press.
        var isShown = CanPressTarget;
        if (isShown && !Content.Object.IsActive && !LeavesFocus(Target!))
        {
            Target!.Focus();
        }

        Content.Object.IsActive = isShown || IsKept;
        if (Content.Object.IsActive && Target is { IsAlive: true })
        {
            Place(Measure(Target.Element));
        }
    }

    /// <summary>An element's rectangle, measured from the middle of <see cref="Content"/>.</summary>
    protected Rect Measure(Element element)
    {
        var frame = Object.Require<Element>();
        return Rect.Between(
            frame.FromScreen(element.ToScreen(element.Rect.Min)) - frame.Rect.Center,
            frame.FromScreen(element.ToScreen(element.Rect.Max)) - frame.Rect.Center);
    }

    /// <summary>
    /// Whether Enter stays with what the player has just clicked: a target with a key of its own, such as the way back, needs no focus.
    /// </summary>
    private bool LeavesFocus(Control target) =>
        Runtime.Input.LastDevice == InputDeviceKind.KeyboardAndMouse && !Runtime.Ui.IsFocusShown
            && target.Object.Get<TutorialCaption>()?.HasOwnKey == true;
}
