using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Squad;

/// <summary>The panel with one card for each hero of the squad.</summary>
public sealed class HeroSquadViewModel : ComponentViewModelBase
{
    [DataBinding("Member")]
    public IReactiveCollection<HeroSquadMemberViewModel> Members { get; } = new ReactiveCollection<HeroSquadMemberViewModel>();
}
