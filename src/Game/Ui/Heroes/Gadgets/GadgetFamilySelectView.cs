using Skyline.Engine.Scenes;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Gadgets;

/// <summary>The buttons of one gadget family.</summary>
public sealed class GadgetFamilySelectView : ComponentViewBase<GadgetFamilySelectViewModel>
{
    private readonly List<GadgetSelectButtonView> _views = [];

    public required string GadgetFamilyId { get; init; }

    public required SceneObject Parent { get; init; }

    /// <summary>Stays last in the row.</summary>
    public required SceneObject LockedGadgetSlotButton { get; init; }

    public void AddGadget(GadgetSelectButtonViewModel gadget)
    {
        _views.Add((GadgetSelectButtonView)ComponentFactory.Build(gadget, Parent, useDi: true));
        LockedGadgetSlotButton.SiblingIndex = Parent.Children.Count - 1;
    }

    public void RemoveGadget(GadgetSelectButtonViewModel gadget)
    {
        if (_views.Find(other => other.ViewModel == gadget) is { } view)
        {
            _views.Remove(view);
            view.Object.Destroy();
        }
    }

    public void TrySetAsFirstGadget(string? gadgetId)
    {
        if (_views.Find(view => view.GadgetId == gadgetId) is { } first)
        {
            first.Object.SiblingIndex = 0;
            _views.ForEach(view => view.EquippedGadgetSlotBackground.IsActive = view == first);
        }
    }

    protected override void OnBind()
    {
        foreach (var gadget in ViewModel.Gadgets)
        {
            AddGadget(gadget);
        }
    }
}
