using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Common.Styles;

namespace Skyline.Content.Ui.Kit;

/// <summary>The way back and the title, at the same place on every screen that has them.</summary>
internal static class ScreenHeader
{
    public static Button AddBackButton(UiKit kit, Element parent)
    {
        var button = kit.IconButton(parent, "Back", ButtonStyleType.Neutral, kit.Icons.Back);
        button.Element.Pin(AnchorPoint.TopLeft, 62f, 38f, 80f, 80f);
        KeyCap.AddShortcut(kit, button, InputActions.Back);
        return button;
    }

    public static void AddTitle(UiKit kit, Element parent, string key)
    {
        var title = kit.Phrase(parent, "Title", TextRole.Title, key);
        title.Alignment = AnchorPoint.Left;
        title.IsWrapped = false;
        title.Element.Pin(AnchorPoint.TopLeft, 172f, 38f, 300f, 80f);
    }
}
