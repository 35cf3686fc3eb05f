using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Presentation.Input;

namespace Skyline.Ui.Tutorials;

/// <summary>Marks the target, and shades and blocks all but an opening around it.</summary>
public sealed class TutorialPointView : TutorialPointerView<TutorialPointViewModel>
{
    private const float Clearance = 14f;

    /// <summary>Longer than a window takes to slide in.</summary>
    private const float LongestWait = 0.3f;

    private KeyboardInputControl[] _backKeys = [];
    private IInputFocus _inputFocus = null!;
    private Element? _lit;
    private double _keptUntil = -1.0;

    public required Element Point { get; init; }

    /// <summary>The opening, to whose edges the shade is anchored.</summary>
    public required Element Background { get; init; }

    public required ElementGroup Group { get; init; }

    protected override bool IsKept => Runtime.Clock.UnscaledTime <= _keptUntil;

    [Inject]
    public void Construct(KeyboardInputConfig bindings, IInputFocus inputFocus)
    {
        _backKeys = bindings.GetControls(InputActions.Back);
        _inputFocus = inputFocus;
    }

    public void SnapToObject(SceneObject target)
    {
        Target = target.Require<Control>();
        _lit = target.Get<TutorialCaption>()?.Surroundings ?? Target.Element;
    }

    /// <summary>
    /// The shade stays until the next target can be pressed, or the picture would blink. On the way to another window there is no step
    /// for a moment, so it always stays for this frame.
    /// </summary>
    public void KeepShade(bool isNeeded)
    {
        _keptUntil = Content.Object.IsActive ? Runtime.Clock.UnscaledTime + (isNeeded ? LongestWait : 0.0) : -1.0;

        // It covers that target.
        Group.BlocksInput = false;
    }

    /// <summary>The shade covers the way out of the window, but must not take its key.</summary>
    protected override void OnFrame()
    {
        if (Content.Object.IsActiveInScene && !_inputFocus.IsPlaying
            && Array.Find(_backKeys, key => key.WasPressed(Runtime.Input)) is { } pressed)
        {
            pressed.Consume(Runtime.Input);
            ViewModel.Leave.Execute();
        }
    }

    protected override void Place(Rect target)
    {
        Group.BlocksInput |= CanPressTarget;
        Point.AnchoredPosition = target.Center;
        var opening = Measure(_lit!).Inflated(Clearance);
        Background.AnchoredPosition = opening.Center;
        Background.SizeDelta = opening.Size;
    }
}
