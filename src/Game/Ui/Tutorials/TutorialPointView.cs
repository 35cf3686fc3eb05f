using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Presentation.Input;

namespace Skyline.Ui.Tutorials;

/// <summary>Marks the target, and shades and blocks all but an opening around it.</summary>
public sealed class TutorialPointView : TutorialPointerView<TutorialPointViewModel>
{
    private const float Clearance = 14f;

    private KeyboardInputControl[] _backKeys = [];
    private IInputFocus _inputFocus = null!;
    private Element? _lit;

    public required Element Point { get; init; }

    /// <summary>The opening, to whose edges the shade is anchored.</summary>
    public required Element Background { get; init; }

    [Inject]
    public void Construct(KeyboardInputConfig bindings, IInputFocus inputFocus) =>
        (_backKeys, _inputFocus) = (bindings.GetControls(InputActions.Back), inputFocus);

    public void SnapToObject(SceneObject target)
    {
        Target = target.Require<Control>();
        _lit = target.Get<TutorialCaption>()?.Surroundings ?? Target.Element;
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
        Point.AnchoredPosition = target.Center;
        var opening = Measure(_lit!).Inflated(Clearance);
        (Background.AnchoredPosition, Background.SizeDelta) = (opening.Center, opening.Size);
    }
}
