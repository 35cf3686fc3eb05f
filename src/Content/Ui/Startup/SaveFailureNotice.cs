using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Content.Ui.Startup;

/// <summary>Tells the player, once for each outage, that the game can't be written to disk.</summary>
public sealed class SaveFailureNotice(UiKit kit) : Component
{
    private const double SecondsShown = 10;

    private SceneObject? _banner;
    private double _hideAt;
    private bool _wasFailing;

    public bool IsShown => _banner is not null;

    protected override void OnFrame()
    {
        var isFailing = Runtime.Preferences.IsSaveFailing;
        if (isFailing && !_wasFailing)
        {
            _banner ??= Runtime.Scenes.Add(CreateBanner(), Object);
            _hideAt = Runtime.Clock.UnscaledTime + SecondsShown;
        }
        else if (_banner is not null && (!isFailing || Runtime.Clock.UnscaledTime >= _hideAt))
        {
            _banner.Destroy();
            _banner = null;
        }

        _wasFailing = isFailing;
    }

    private SceneObject CreateBanner()
    {
        var banner = new SceneObject("Banner");
        var canvas = banner.Add(new Canvas { Order = int.MaxValue });
        var panel = kit.Panel(canvas, "Panel", "save.failed.title", Palette.Coral).Pin(AnchorPoint.Center, 0f, 250f, 1000f, 170f);
        var text = kit.Phrase(panel, "Text", TextRole.Body, "save.failed");
        text.Alignment = AnchorPoint.Center;
        text.Element.Fill(new Margins(40f, 44f, 40f, 20f));
        banner.Add(new ElementGroup { BlocksInput = false });
        return banner;
    }
}
