using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Hud.Messages;

namespace Skyline.Content.Ui.Hud.Combat;

/// <summary>The numbers and words that fly off units in a fight.</summary>
public static class CombatMessageWindows
{
    public static WindowList Create(UiKit kit) => new()
    {
        Popups =
        [
            (PopupLayer.World, UiKit.Popup("CombatMessages", static root => new CombatMessagesView
            {
                LabelsParent = root.Object,
                ViewCanvasGroup = root.Object.Add<ElementGroup>(),
            })),
        ],
        Components = [Message(kit)],
    };

    private static Template<CombatMessageView> Message(UiKit kit) => UiKit.Template("CombatMessage", root =>
    {
        var label = kit.Phrase(root, "Text", TextRole.Title, key: null);
        label.Size = 68f;
        label.Outline = 7f;
        label.Alignment = AnchorPoint.Center;
        label.IsWrapped = false;
        label.Element.SizeDelta = new Vector2(600f, 90f);
        root.Object.Add(new MessagePlace(label, label.Object.Add<ElementGroup>()));
        return new CombatMessageView
        {
            ViewCanvasGroup = root.Object.Add<ElementGroup>(),
            Label = label,
            LabelValue = label.Object.Require<LocalizedCanvasTextController>(),
            MoveSpeed = 60f,
        };
    });
}
