using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Rewards.Results;

/// <summary>The banner that tells how a mission ended.</summary>
public sealed class MissionCompleteViewModel : ScreenViewModelBase
{
    [DataBinding("Icon")]
    public IReactiveProperty<Sprite?> Icon { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("Type")]
    public IReactiveProperty<MissionCompleteType> Type { get; } = new ReactiveProperty<MissionCompleteType>();
}
