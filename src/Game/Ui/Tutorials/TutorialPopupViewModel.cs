using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Tutorials;

/// <summary>The overlay that points at what the tutorial wants pressed.</summary>
public sealed class TutorialPopupViewModel : PopupViewModelBase
{
    public TutorialArrowViewModel Arrow { get; } = new();

    public TutorialPointViewModel Point { get; } = new();
}
