using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Cutscenes;

/// <summary>Shows the bars above and below a cutscene, and what is said in it.</summary>
public sealed class CutscenePopupView : PopupViewBase<CutscenePopupViewModel>
{
    public required Label SpeakerLabel { get; init; }

    public required Label LineLabel { get; init; }

    public required Label TitleLabel { get; init; }

    public string Speaker { set => SpeakerLabel.Text = value; }

    public string Line { set => LineLabel.Text = value; }

    public string Title
    {
        set => (TitleLabel.Text, TitleLabel.Object.IsActive) = (value, value != "");
    }
}
