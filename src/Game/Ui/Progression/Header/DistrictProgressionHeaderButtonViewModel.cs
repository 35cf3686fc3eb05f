using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Header;

/// <summary>One district's tab.</summary>
public sealed class DistrictProgressionHeaderButtonViewModel : ComponentViewModelBase
{
    public IReactiveProperty<DistrictProgressionHeaderButtonState> State { get; } =
        new ReactiveProperty<DistrictProgressionHeaderButtonState>();

    public IReactiveProperty<DistrictId> DistrictId { get; } = new ReactiveProperty<DistrictId>();

    [DataBinding("Icon")]
    public IReactiveProperty<Sprite?> Icon { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("Glow")]
    public IReactiveProperty<Sprite?> Glow { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("Title")]
    public IReactiveProperty<string?> Title { get; } = new ReactiveProperty<string?>();

    [DataBinding("IsRewardAvailable")]
    public IReactiveProperty<bool> IsRewardAvailable { get; } = new ReactiveProperty<bool>();

    /// <summary>Takes whether this is the shown district.</summary>
    [CommandBinding("SetScale")]
    public INotifyCommand<bool> SetScale { get; } = new NotifyCommand<bool>();

    [CommandBinding("PlayUnlockDistrictAnimation")]
    public IActionCommand PlayUnlockDistrictAnimation { get; } = new ActionCommand();

    public INotifyCommand<DistrictId> Click { get; } = new NotifyCommand<DistrictId>();

    public INotifyCommand<DistrictId> UnlockDistrictAnimationCompleted { get; } = new NotifyCommand<DistrictId>();

    public IActionCommand UnlockInput { get; } = new ActionCommand();
}
