using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Skins;

/// <summary>The hero screen's tab of skins.</summary>
public sealed class SkinsSelectViewModel : ScreenViewModelBase
{
    public List<SkinCellViewModel> Skins { get; } = [];

    /// <summary>Rebuilds the cells from <see cref="Skins"/>.</summary>
    [CommandBinding("Create")]
    public IActionCommand Create { get; } = new ActionCommand();

    /// <summary>Takes degrees.</summary>
    public INotifyCommand<float> RotateCharacter { get; } = new NotifyCommand<float>();
}
