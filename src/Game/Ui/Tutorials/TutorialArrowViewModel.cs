using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Guidance.Tutorials;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Tutorials;

/// <summary>The arrow beside the target.</summary>
public sealed class TutorialArrowViewModel : ComponentViewModelBase
{
    [DataBinding("IsVisible")]
    public IReactiveProperty<bool> IsVisible { get; } = new ReactiveProperty<bool>();

    [CommandBinding("SnapToObject")]
    public INotifyCommand<SceneObject, TutorialArrowPosition> SnapToObject { get; } =
        new NotifyCommand<SceneObject, TutorialArrowPosition>();
}
