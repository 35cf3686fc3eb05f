using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Localization;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Squad;

/// <summary>One card of the squad panel.</summary>
public sealed class HeroSquadMemberViewModel : ComponentViewModelBase
{
    [DataBinding("Icon")]
    public IReactiveProperty<Sprite?> Icon { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("Name")]
    public IReactiveProperty<LocalizedFrase?> NameFrase { get; } = new ReactiveProperty<LocalizedFrase?>();

    [DataBinding("IsVisible")]
    public IReactiveProperty<bool> IsVisible { get; } = new ReactiveProperty<bool>();

    [DataBinding("HealthBarConfiguration")]
    public IReactiveProperty<HealthBarConfiguration> HealthBarConfiguration { get; } = new ReactiveProperty<HealthBarConfiguration>();

    [DataBinding("MemberState")]
    public IReactiveProperty<HeroSquadMemberState> State { get; } = new ReactiveProperty<HeroSquadMemberState>();

    /// <summary>From 0 to 1.</summary>
    [DataBinding("Health")]
    public IReactiveProperty<float> Health { get; } = new ReactiveProperty<float>();

    /// <summary>The ultimate's charge, from 0 to 1.</summary>
    [DataBinding("AttackPower")]
    public IReactiveProperty<float> AttackPower { get; } = new ReactiveProperty<float>();

    [DataBinding("UltimateState")]
    public IReactiveProperty<HeroSquadMemberUltimate> Ultimate { get; } = new ReactiveProperty<HeroSquadMemberUltimate>();

    /// <summary>The input actions that currently select this hero.</summary>
    [DataBinding("Hotkeys")]
    public IReactiveProperty<IReadOnlyList<string>> Hotkeys { get; } = new ReactiveProperty<IReadOnlyList<string>>([]);

    public INotifyCommand<HeroSquadMemberViewModel> TrySelect { get; } = new NotifyCommand<HeroSquadMemberViewModel>();
}
