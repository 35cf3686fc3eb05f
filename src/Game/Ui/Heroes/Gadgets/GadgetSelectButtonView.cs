using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Common.Progress;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Gadgets;

/// <summary>A gadget's icon over its upgrade dots, or an empty slot.</summary>
public sealed class GadgetSelectButtonView : ComponentViewBase<GadgetSelectButtonViewModel>
{
    public required Button SelectButton { get; init; }

    public required Image IconImage { get; init; }

    public required SceneObject SelectedImage { get; init; }

    public required SceneObject EmptyGadgetSlotImage { get; init; }

    /// <summary>Marks the first button of a row.</summary>
    public required SceneObject EquippedGadgetSlotBackground { get; init; }

    public required DotProgressView UpgradeProgress { get; init; }

    public string? GadgetId { get; set; }

    public string GadgetFamily { get; set; } = "";

    public bool IsSelected
    {
        set => SelectedImage.IsActive = value;
    }

    public Sprite? Icon
    {
        set
        {
            IconImage.Sprite = value;
            UpgradeProgress.Object.IsActive = value is not null;
            EmptyGadgetSlotImage.IsActive = value is null;
        }
    }

    protected override void OnBind()
    {
        UpgradeProgress.Bind(ViewModel.UpgradeProgress);
        ViewModel.SceneObject.Value = Object;
        SelectButton.Clicked += () => ViewModel.Select.Execute(GadgetId, GadgetFamily);
    }
}
