using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;

namespace Skyline.Ui.Tutorials;

/// <summary>Marks the target, and shades and blocks all but an opening around it.</summary>
public sealed class TutorialPointView : TutorialPointerView<TutorialPointViewModel>
{
    private const float Clearance = 14f;

    private Element? _lit;

    public required Element Point { get; init; }

    /// <summary>The opening, to whose edges the shade is anchored.</summary>
    public required Element Background { get; init; }

    public void SnapToObject(SceneObject target)
    {
        Target = target.Require<Control>();
        _lit = target.Get<TutorialCaption>()?.Surroundings ?? Target.Element;
    }

    protected override void OnEnabled() => Runtime.Ui.Cancelled += Leave;

    protected override void OnDisabled() => Runtime.Ui.Cancelled -= Leave;

    protected override void Place(Rect target)
    {
        Point.AnchoredPosition = target.Center;
        var opening = Measure(_lit!).Inflated(Clearance);
        (Background.AnchoredPosition, Background.SizeDelta) = (opening.Center, opening.Size);
    }

    /// <summary>The shade covers the way out of the window, but must not take its key.</summary>
    private void Leave()
    {
        if (Content.Object.IsActiveInScene)
        {
            ViewModel.Leave.Execute();
        }
    }
}
