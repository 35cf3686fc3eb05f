using Skyline.Ui.Framework.ViewBinding;

namespace Skyline.Ui.Framework.Windows;

/// <summary>The base of components' view models.</summary>
public class ComponentViewModelBase : ViewModelBase, IComponentViewModel
{
    [CommandBinding("MakeVisible")]
    public IActionCommand MakeVisible { get; } = new ActionCommand();

    [CommandBinding("MakeInvisible")]
    public IActionCommand MakeInvisible { get; } = new ActionCommand();
}
