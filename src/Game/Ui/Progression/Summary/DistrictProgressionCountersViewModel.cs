/*
 * Holds the reactive values behind the district counters panel. DistrictSummaryPresenter writes
 * them, and the binding names carry them to the setters of DistrictProgressionCountersView.
 */
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Summary;

/// <summary>The panel with a district's name and counters.</summary>
public sealed class DistrictProgressionCountersViewModel : ComponentViewModelBase
{
    /// <summary>
    /// The name Member stands for the view's AddMember and RemoveMember, so a change to this
    /// collection builds or destroys one entry rather than redrawing the list.
    /// </summary>
    [DataBinding("Member")]
    public IReactiveCollection<DistrictProgressionCounterViewModel> Members { get; } =
        new ReactiveCollection<DistrictProgressionCounterViewModel>();

    [DataBinding("DistrictName")]
    public IReactiveProperty<string?> DistrictName { get; } = new ReactiveProperty<string?>();

    [DataBinding("DistrictFontColor")]
    public IReactiveProperty<Color> DistrictFontColor { get; } = new ReactiveProperty<Color>();

    [DataBinding("CounterBg")]
    public IReactiveProperty<Sprite?> CounterBg { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("CounterDecor")]
    public IReactiveProperty<Sprite?> CounterDecor { get; } = new ReactiveProperty<Sprite?>();
}
