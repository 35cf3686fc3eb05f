using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Cutscenes;

/// <summary>Shows the bars above and below a cutscene, and what is said in it.</summary>
public sealed class CutscenePopupView : PopupViewBase<CutscenePopupViewModel>
{
    public required LocalizedCanvasTextController SpeakerText { get; init; }

    public required LocalizedCanvasTextController LineText { get; init; }

    public required LocalizedCanvasTextController TitleText { get; init; }

    public LocalizedFrase? Speaker { set => Write(SpeakerText, value); }

    public LocalizedFrase? Line { set => Write(LineText, value); }

    public LocalizedFrase? Title
    {
        set
        {
            Write(TitleText, value);
            TitleText.Object.IsActive = value is not null;
        }
    }

    private static void Write(LocalizedCanvasTextController text, LocalizedFrase? phrase)
    {
        text.SetText("");
        text.SetKey(phrase?.FraseKey);
    }
}
