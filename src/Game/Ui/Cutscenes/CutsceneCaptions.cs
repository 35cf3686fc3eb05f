using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Cutscenes;

/// <summary>Opens the letterbox while its cutscene plays, and writes into it.</summary>
public sealed class CutsceneCaptions : Component
{
    private CutscenePopupViewModel _popup = null!;

    [Inject]
    public void Construct(IWindowProvider windowProvider) => _popup = windowProvider.GetPopup<CutscenePopupViewModel>(asSingle: true);

    public void Open()
    {
        Say(null, null);
        ShowTitle(null);
        _popup.Show.Execute(null);
    }

    public void Close() => _popup.Hide.Execute(null);

    public void Say(LocalizedFrase? speaker, LocalizedFrase? line) =>
        (_popup.Speaker.Value, _popup.Line.Value) = (speaker?.Value ?? "", line?.Value ?? "");

    public void ShowTitle(LocalizedFrase? title) => _popup.Title.Value = title?.Value ?? "";
}
