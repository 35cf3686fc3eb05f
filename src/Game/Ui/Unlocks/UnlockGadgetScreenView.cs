using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Unlocks;

/// <summary>Shows a gadget and what it does.</summary>
public sealed class UnlockGadgetScreenView : ScreenViewBase<UnlockGadgetScreenViewModel>
{
    public required Button Button { get; init; }

    public required Image IconImage { get; init; }

    public required LocalizedCanvasTextController NameText { get; init; }

    public required LocalizedCanvasTextController DescriptionText { get; init; }

    public Sprite? Icon
    {
        set => IconImage.Sprite = value;
    }

    public string? Name
    {
        set => NameText.SetKey(value);
    }

    public string? Description
    {
        set => DescriptionText.SetKey(value);
    }

    protected override void OnBind() => Button.Clicked += ViewModel.Close.Execute;
}
