using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Unlocks;

/// <summary>Shows a skill's icon and name.</summary>
public sealed class UnlockSkillScreenView : ScreenViewBase<UnlockSkillScreenViewModel>
{
    public required Button Button { get; init; }

    public required Image IconImage { get; init; }

    public required LocalizedCanvasTextController NameText { get; init; }

    public Sprite? SkillIcon
    {
        set => IconImage.Sprite = value;
    }

    public string? SkillName
    {
        set => NameText.SetKey(value);
    }

    protected override void OnBind() => Button.Clicked += ViewModel.Close.Execute;
}
