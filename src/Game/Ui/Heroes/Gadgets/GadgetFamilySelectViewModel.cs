using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Gadgets;

/// <summary>The row of one gadget family; its equipped gadget, or an empty slot, comes first.</summary>
public sealed class GadgetFamilySelectViewModel(string gadgetFamilyId) : ComponentViewModelBase
{
    public string GadgetFamilyId { get; } = gadgetFamilyId;

    [DataBinding("Gadget")]
    public IReactiveCollection<GadgetSelectButtonViewModel> Gadgets { get; } = new ReactiveCollection<GadgetSelectButtonViewModel>();

    /// <summary>Takes a gadget's id, or null for the empty slot.</summary>
    [CommandBinding("TrySetAsFirstGadget")]
    public INotifyCommand<string?> TrySetAsFirstGadget { get; } = new NotifyCommand<string?>();
}
