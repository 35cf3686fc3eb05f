using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Localization;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud;

namespace Skyline.Ui.Cutscenes;

/// <summary>Shows a cutscene's lines in a letterbox, in place of the radio and whatever else is reported over the game.</summary>
public sealed class CutsceneCaptions : Component
{
    private CutscenePopupViewModel _popup = null!;
    private CinematicFadePopupModel _fade = null!;
    private IWindowViewModelBase[] _reports = [];

    [Inject]
    public void Construct(IWindowProvider windows, HudWindows hud)
    {
        _popup = windows.GetPopup<CutscenePopupViewModel>(asSingle: true);
        _fade = windows.GetPopup<CinematicFadePopupModel>(asSingle: true);
        _reports = [.. hud.Get(HudGroup.Reports), .. hud.Get(HudGroup.Fight)];
    }

    public void Open()
    {
        Say(null, null);
        ShowTitle(null);
        _popup.Show.Execute(null);
        Array.ForEach(_reports, static window => window.MakeInvisible.Execute());
    }

    public void Close()
    {
        _popup.Hide.Execute(null);
        Array.ForEach(_reports, static window => window.MakeVisible.Execute());
    }

    public void FadeOut() => _fade.TryShow.Execute(null);

    public void Say(LocalizedFrase? speaker, LocalizedFrase? line)
    {
        _popup.Speaker.Value = speaker;
        _popup.Line.Value = line;
    }

    public void ShowTitle(LocalizedFrase? title) => _popup.Title.Value = title;
}
