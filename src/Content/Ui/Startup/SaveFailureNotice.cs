using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Content.Ui.Startup;

/// <summary>Tells the player, for as long as it is so, that the game can't be written to disk, and why.</summary>
public sealed class SaveFailureNotice(UiKit kit) : Component
{
    private SceneObject? _banner;

    public bool IsShown => _banner is not null;

    protected override void OnFrame()
    {
        var failure = Runtime.Preferences.SaveFailure;
        if (failure is not null)
        {
            _banner ??= Runtime.Scenes.Add(CreateBanner(failure), Object);
        }
        else if (_banner is not null)
        {
            _banner.Destroy();
            _banner = null;
        }
    }

    private SceneObject CreateBanner(Exception failure)
    {
        var banner = new SceneObject("Banner");
        var canvas = banner.Add(new Canvas { Order = int.MaxValue });
        var panel = kit.Panel(canvas, "Panel", "save.failed.title", Palette.Coral).Pin(AnchorPoint.Center, 0f, 250f, 1000f, 170f);
        var text = kit.Phrase(panel, "Text", TextRole.Body, "save.failed");
        text.Alignment = AnchorPoint.Center;
        text.Element.Fill(new Margins(40f, 44f, 40f, 76f));
        var reason = kit.Text(panel, "Reason", TextRole.Note, failure.Message);
        reason.Alignment = AnchorPoint.Center;
        reason.Element.Fill(new Margins(40f, 94f, 40f, 20f));
        banner.Add(new ElementGroup { BlocksInput = false });
        return banner;
    }
}
