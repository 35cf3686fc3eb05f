using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Tutorials;

/// <summary>Holds the tutorial's arrow and point.</summary>
public sealed class TutorialPopupView : PopupViewBase<TutorialPopupViewModel>
{
    public required TutorialArrowView Arrow { get; init; }

    public required TutorialPointView Point { get; init; }

    protected override void OnBind()
    {
        Arrow.Bind(ViewModel.Arrow);
        Point.Bind(ViewModel.Point);
    }
}
