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

        // It may stay for long, so it keeps clear of the fight, of lessons and of the pause menu.
        var panel = kit.Panel(canvas, "Panel").Pin(AnchorPoint.BottomLeft, 48f, 216f, 410f, 236f);
        var title = kit.Phrase(panel, "Title", TextRole.Heading, "save.failed.title");
        title.Alignment = AnchorPoint.Center;
        title.Color = Palette.Coral;
        title.Element.Fill(new Margins(20f, 14f, 20f, 182f));
        var text = kit.Phrase(panel, "Text", TextRole.Body, "save.failed");
        text.Alignment = AnchorPoint.Center;
        text.Element.Fill(new Margins(20f, 56f, 20f, 112f));
        var reason = kit.Text(panel, "Reason", TextRole.Note, failure.Message);
        reason.Alignment = AnchorPoint.Center;
        reason.ShrinksToFit = true;
        reason.Element.Fill(new Margins(20f, 130f, 20f, 14f));
        banner.Add(new ElementGroup { BlocksInput = false });
        return banner;
    }
}
