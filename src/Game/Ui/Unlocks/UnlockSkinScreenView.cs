using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Progression;

namespace Skyline.Ui.Unlocks;

/// <summary>Shows a skin and the goal that earned it.</summary>
public sealed class UnlockSkinScreenView : ScreenViewBase<UnlockSkinScreenViewModel>
{
    public required Button Button { get; init; }

    public required Image IconImage { get; init; }

    public required LocalizedCanvasTextController DescriptionText { get; init; }

    public Sprite? Icon
    {
        set => SkinPicture.Show(IconImage, value);
    }

    public string? Description
    {
        set
        {
            DescriptionText.Object.IsActive = value is not null;
            DescriptionText.Parameter = $"{ViewModel.DescriptionCount}";
            DescriptionText.SetKey(value);
        }
    }

    protected override void OnBind() => Button.Clicked += ViewModel.Close.Execute;
}
