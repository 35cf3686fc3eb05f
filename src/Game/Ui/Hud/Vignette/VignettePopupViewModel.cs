using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Vignette;

/// <summary>A full-screen image that blinks in a colour.</summary>
public sealed class VignettePopupViewModel : PopupViewModelBase
{
    [CommandBinding("Blink")]
    public INotifyCommand<VignetteBlinkConfig> Blink { get; } = new NotifyCommand<VignetteBlinkConfig>();
}
