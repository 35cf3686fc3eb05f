using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Rewards.Flight;

/// <summary>The layer of flying icons. Get it from the popup provider, which creates its view.</summary>
public sealed class MoveResourcePopupViewModel : PopupViewModelBase
{
    /// <summary>Takes the flight, a callback for each landing icon's share, and a callback for after the last icon in the air.</summary>
    [CommandBinding("MoveResources")]
    public INotifyCommand<MoveResourcesConfig, Action<int>?, Action?> MoveResources { get; } =
        new NotifyCommand<MoveResourcesConfig, Action<int>?, Action?>();
}
