using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Unlocks;

/// <summary>Shows a feature's picture and texts.</summary>
public sealed class UnlockFeatureScreenView : ScreenViewBase<UnlockFeatureScreenViewModel>
{
    public required Button Button { get; init; }

    public required Image BodyImage { get; init; }

    public required LocalizedCanvasTextController HeaderText { get; init; }

    public required LocalizedCanvasTextController BodyText { get; init; }

    public required LocalizedCanvasTextController BottomText { get; init; }

    public Sprite? BodyIcon
    {
        set => BodyImage.Sprite = value;
    }

    public string? LocalizedHeaderTextKey
    {
        set => HeaderText.SetKey(value);
    }

    public string? LocalizedBodyTextKey
    {
        set => BodyText.SetKey(value);
    }

    public string? LocalizedBottomTextKey
    {
        set => BottomText.SetKey(value);
    }

    protected override void OnBind() => Button.Clicked += ViewModel.Close.Execute;
}
