using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Missions;

/// <summary>The unit that the player must protect, and how far the defence has come.</summary>
public sealed class DefendObjectMissionPopupViewModel : PopupViewModelBase
{
    [DataBinding("UnitImage")]
    public IReactiveProperty<Sprite?> UnitImage { get; } = new ReactiveProperty<Sprite?>();

    /// <summary>A phrase key.</summary>
    [DataBinding("UnitName")]
    public IReactiveProperty<string> UnitName { get; } = new ReactiveProperty<string>("");

    /// <summary>The key of a phrase that takes the percentage.</summary>
    [DataBinding("ProgressLabelKey")]
    public IReactiveProperty<string> ProgressLabelKey { get; } = new ReactiveProperty<string>("");

    /// <summary>Seconds to defend.</summary>
    [DataBinding("Duration")]
    public IReactiveProperty<float> Duration { get; } = new ReactiveProperty<float>();

    /// <summary>Despite its name, the seconds already defended.</summary>
    [DataBinding("TimeLeft")]
    public IReactiveProperty<float> TimeLeft { get; } = new ReactiveProperty<float>();

    [DataBinding("MaxHealth")]
    public IReactiveProperty<float> MaxHealth { get; } = new ReactiveProperty<float>();

    [DataBinding("Health")]
    public IReactiveProperty<float> Health { get; } = new ReactiveProperty<float>();

    /// <summary>Shows or hides the popup's content.</summary>
    [CommandBinding("EnablePopup")]
    public INotifyCommand<bool> EnablePopup { get; } = new NotifyCommand<bool>();

    public IReactiveProperty<bool> DefendMissionActivated { get; } = new ReactiveProperty<bool>();
}
