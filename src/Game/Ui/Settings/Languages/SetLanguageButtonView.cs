using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Typography;
using Skyline.Localization;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Settings.Languages;

/// <summary>A button that names a language in that language.</summary>
public sealed class SetLanguageButtonView : ComponentViewBase<SetLanguageButtonViewModel>
{
    public required Label NameLabel { get; init; }

    public required Button SelectButton { get; init; }

    public required ButtonTemplate ButtonTemplate { get; init; }

    public SystemLanguage Language { get; set; }

    public string LanguageLabel
    {
        set => NameLabel.Text = value;
    }

    public Font? LabelFont
    {
        set => NameLabel.Font = value ?? NameLabel.Font;
    }

    public bool IsSelected
    {
        set => ButtonTemplate.ApplyStyle(value ? ButtonStyleType.Neutral : ButtonStyleType.Disable);
    }

    public void TrySelect() => ViewModel.Select.Execute(Language);

    protected override void OnBind() => SelectButton.Clicked += TrySelect;
}
