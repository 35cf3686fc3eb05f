using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Layout;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Settings.Languages;

namespace Skyline.Content.Ui.Settings;

/// <summary>The settings, which are also the pause menu, and the popups that they lead to.</summary>
public static class SettingsWindows
{
    public static WindowList Create(UiKit kit) => new()
    {
        Popups = [(PopupLayer.Dialog, SettingsWindow.Create(kit)), (PopupLayer.Dialog, CameraSettingsWindow.Create(kit))],
        Components = [LanguageButton(kit)],
    };

    private static Template<SetLanguageButtonView> LanguageButton(UiKit kit) => UiKit.Template("Language", root =>
    {
        root.SizeDelta = new Vector2(0f, 80f);
        var button = kit.Button(root, "Button", ButtonStyleType.Neutral, key: null);
        button.Element.Fill();
        var template = button.Object.Require<ButtonTemplate>();
        root.Object.Add(new LayoutHint { Flexible = Vector2.UnitX });
        button.Element.AnchorMin = AnchorPoint.Left;
        button.Element.AnchorMax = AnchorPoint.Right;
        return new SetLanguageButtonView { SelectButton = button, ButtonTemplate = template, NameLabel = template.Text! };
    });
}
