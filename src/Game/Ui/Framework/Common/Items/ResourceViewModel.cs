using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Items;

/// <summary>An amount of a resource.</summary>
public sealed class ResourceViewModel : ComponentViewModelBase
{
    [DataBinding("IconSprite")]
    public IReactiveProperty<Sprite?> IconSprite { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("Amount")]
    public IReactiveProperty<int> Amount { get; } = new ReactiveProperty<int>();

    /// <summary>Where the view is, for resources that fly away from it.</summary>
    public IReactiveProperty<Element?> ViewTransform { get; } = new ReactiveProperty<Element?>();
}
