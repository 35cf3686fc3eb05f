using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.SideMissions;

/// <summary>The card of one proposed chain of side missions.</summary>
public sealed class SideMissionViewModel : ComponentViewModelBase
{
    [DataBinding("BorderSprite")]
    public IReactiveProperty<Sprite?> BorderSprite { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("ChainSprite")]
    public IReactiveProperty<Sprite?> ChainSprite { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("ChainTypeSprite")]
    public IReactiveProperty<Sprite?> ChainTypeNSprite { get; } = new ReactiveProperty<Sprite?>();

    public IReactiveProperty<string> ChainId { get; } = new ReactiveProperty<string>("");

    /// <summary>A phrase key.</summary>
    [DataBinding("ChainName")]
    public IReactiveProperty<string?> ChainName { get; } = new ReactiveProperty<string?>();

    /// <summary>A phrase key.</summary>
    [DataBinding("ChainDescription")]
    public IReactiveProperty<string?> ChainDescription { get; } = new ReactiveProperty<string?>();

    [DataBinding("CurrentProgress")]
    public IReactiveProperty<string> CurrentProgress { get; } = new ReactiveProperty<string>("");

    [DataBinding("CardType")]
    public IReactiveProperty<SideMissionCartType> CardType { get; } = new ReactiveProperty<SideMissionCartType>();

    /// <summary>Executed with the chain's id.</summary>
    public INotifyCommand<string> Accept { get; } = new NotifyCommand<string>();
}
