using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;
using Skyline.Units.Player;

namespace Skyline.Ui.Hud.Respawn;

/// <summary>What the player is offered when a hero has fallen.</summary>
public sealed class RespawnViewModel : PopupViewModelBase
{
    [DataBinding("RespawnOptionType")]
    public IReactiveProperty<RespawnButtonOption> OptionButtonType { get; } = new ReactiveProperty<RespawnButtonOption>();

    public ProcessingButtonViewModel WatchAdButton { get; } = new();

    public IActionCommand Respawn { get; } = new ActionCommand();

    /// <summary>Takes the option that <see cref="OptionButtonType"/> names.</summary>
    public IActionCommand Retry { get; } = new ActionCommand();
}
