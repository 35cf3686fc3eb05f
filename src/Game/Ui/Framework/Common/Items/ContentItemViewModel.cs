/*
 * Holds the reactive values that ContentItemViewModelFactory fills and ContentItemView displays.
 * Data also flows the other way: the view stores its element in ViewTransform when it binds.
 */
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Contents;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Items;

/// <summary>A reward as every screen shows it.</summary>
public sealed class ContentItemViewModel : ComponentViewModelBase
{
    /// <summary>
    /// The string matches the view's Rarity property, not ItemRarity here; a rename has to keep the
    /// two in step.
    /// </summary>
    [DataBinding("Rarity")]
    public IReactiveProperty<Rarity> ItemRarity { get; } = new ReactiveProperty<Rarity>();

    [DataBinding("IconSprite")]
    public IReactiveProperty<Sprite?> IconSprite { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("Amount")]
    public IReactiveProperty<int> Amount { get; } = new ReactiveProperty<int>();

    [DataBinding("ShowShardIcon")]
    public IReactiveProperty<bool> ShowShardIcon { get; } = new ReactiveProperty<bool>();

    /// <summary>
    /// Starts as false, so the amount stays hidden until a fill turns it on.
    /// </summary>
    [DataBinding("ShowAmountLabel")]
    public IReactiveProperty<bool> ShowAmountLabel { get; } = new ReactiveProperty<bool>();

    /// <summary>Where the item's view is, for rewards that fly away from it.</summary>
    public IReactiveProperty<Element?> ViewTransform { get; } = new ReactiveProperty<Element?>();
}
