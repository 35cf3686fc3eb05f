using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.SideMissions;

/// <inheritdoc cref="SideMissionViewModel"/>
public sealed class SideMissionView : ComponentViewBase<SideMissionViewModel>
{
    public required Button AcceptButton { get; init; }

    public required Image BorderImage { get; init; }

    public required Image ChainImage { get; init; }

    public required Image ChainTypeImage { get; init; }

    public required LocalizedCanvasTextController NameText { get; init; }

    public required LocalizedCanvasTextController DescriptionText { get; init; }

    public required Label ProgressText { get; init; }

    public required SceneObject ContinueMarker { get; init; }

    public required SceneObject ReplayMarker { get; init; }

    public Sprite? BorderSprite
    {
        set => BorderImage.Sprite = value;
    }

    public Sprite? ChainSprite
    {
        set => ChainImage.Sprite = value;
    }

    public Sprite? ChainTypeSprite
    {
        set => ChainTypeImage.Sprite = value;
    }

    public string? ChainName
    {
        set => NameText.SetKey(value);
    }

    public string? ChainDescription
    {
        set => DescriptionText.SetKey(value);
    }

    public string CurrentProgress
    {
        set
        {
            ProgressText.Text = value;
            ProgressText.Object.IsActive = value.Length > 0;
        }
    }

    public SideMissionCartType CardType
    {
        set
        {
            ContinueMarker.IsActive = value == SideMissionCartType.Continue;
            ReplayMarker.IsActive = value == SideMissionCartType.Replay;
        }
    }

    protected override void OnBind() => AcceptButton.Clicked += () => ViewModel.Accept.Execute(ViewModel.ChainId.Value);
}
