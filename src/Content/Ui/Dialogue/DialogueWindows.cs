using System.Numerics;
using Skyline.Content.Ui.Hud.Battle;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Ui.Dialogue;

namespace Skyline.Content.Ui.Dialogue;

/// <summary>The conversation screen, its prompt, and the overlays for radio messages and mission names.</summary>
public static class DialogueWindows
{
    private static readonly BoxStyle Strip = new()
    {
        Fill = Palette.Night with { A = 0.88f },
        Radius = 14f,
        Outline = 4f,
        OutlineColor = Palette.Ink,
    };

    public static WindowList Create(UiKit kit) => new()
    {
        Screens = [ConversationWindow.Create(kit)],
        Popups =
        [
            (PopupLayer.Hud, CreateRadio(kit)), (PopupLayer.Hud, CreateJournal(kit)), (PopupLayer.Hud, InteractionPrompt.Create(kit)),
        ],
    };

    private static Template<DialoguePopupView> CreateRadio(UiKit kit) => new("Radio", () =>
    {
        var tree = new SceneObject("Radio") { IsActive = false };
        var strip = UiKit.Node(tree.Add<Element>().Fill(), "Strip").Pin(AnchorPoint.Bottom, -30f, 12f, 650f, 108f);
        strip.Object.Add(new HudPlate());

        // The letters stay, and so much of what is behind them that they can be read before white clothes.
        tree.Add(new FighterFade { OpacityBefore = 0.82f }).Add(UiKit.Shape(strip, "Plate", Strip).Fill());
        UiKit.Icon(strip, "Icon", kit.Icons.Sound, Palette.Sun).Element.Pin(AnchorPoint.Left, 22f, 0f, 48f, 48f);
        var text = kit.Text(strip, "Message", TextRole.Body);
        text.IsRichText = true;
        text.ShrinksToFit = true;
        text.Alignment = AnchorPoint.Left;
        text.Element.Fill(new Margins(90f, 8f, 20f, 8f));
        tree.Add(new DialoguePopupView
        {
            ViewCanvasGroup = tree.Add<ElementGroup>(), MessageText = text, AuthorColor = Palette.Sun, Panel = AddFade(strip),
        });
        return tree;
    });

    private static Template<MissionsJournalPopupView> CreateJournal(UiKit kit) => new("Journal", () =>
    {
        var tree = new SceneObject("Journal") { IsActive = false };
        var row = UiKit.Stack(tree.Add<Element>().Fill(), "Record", isColumn: false, spacing: 18f).Pin(AnchorPoint.Top, 0f, 0f, 0f, 64f);
        row.Object.Add(new ContentFitter { FitsWidth = true });
        row.Object.Add(new TopPlace(row));
        var icon = UiKit.Icon(row, "Icon", sprite: null);
        icon.Element.SizeDelta = new Vector2(56f);
        var name = kit.Text(row, "Name", TextRole.Title);
        name.IsWrapped = false;
        tree.Add(new MissionsJournalPopupView
        {
            ViewCanvasGroup = tree.Add<ElementGroup>(), MissionIcon = icon, MessageText = name, Panel = AddFade(row),
        });
        return tree;
    });

    private static TimedPanel AddFade(Element panel)
    {
        panel.Object.IsActive = false;
        return panel.Object.Add(new TimedPanel { Group = panel.Object.Add(new ElementGroup { BlocksInput = false }) });
    }
}
