using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Settings.Cameras;

/// <summary>The heights and radii of the camera's three orbits.</summary>
public sealed class CameraSettingsPopupViewModel : PopupViewModelBase
{
    public IActionCommand UpdateSettings { get; } = new ActionCommand();

    public IActionCommand Back { get; } = new ActionCommand();

    [DataBinding("TopOrbitHeight")]
    public IReactiveProperty<float> TopOrbitHeight { get; } = new ReactiveProperty<float>();

    [DataBinding("MiddleOrbitHeight")]
    public IReactiveProperty<float> MiddleOrbitHeight { get; } = new ReactiveProperty<float>();

    [DataBinding("BottomOrbitHeight")]
    public IReactiveProperty<float> BottomOrbitHeight { get; } = new ReactiveProperty<float>();

    [DataBinding("TopOrbitRadius")]
    public IReactiveProperty<float> TopOrbitRadius { get; } = new ReactiveProperty<float>();

    [DataBinding("MiddleOrbitRadius")]
    public IReactiveProperty<float> MiddleOrbitRadius { get; } = new ReactiveProperty<float>();

    [DataBinding("BottomOrbitRadius")]
    public IReactiveProperty<float> BottomOrbitRadius { get; } = new ReactiveProperty<float>();
}
