using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Localization;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Showroom.Gallery;

/// <summary>The overlay of all gallery screens: currency, language switch and key hints.</summary>
internal sealed class CornerView : PopupViewBase<CornerViewModel>
{
    private readonly Dictionary<SystemLanguage, ButtonTemplate> _languages = [];

    public SystemLanguage Language
    {
        set
        {
            foreach (var (language, button) in _languages)
            {
                button.ApplyStyle(language == value ? ButtonStyleType.CTA : ButtonStyleType.Neutral);
            }
        }
    }

    public static Template<CornerView> Create(UiKit kit) => new("Corner", () =>
    {
        var tree = new SceneObject("") { IsActive = false };
        var root = tree.Add<Element>().Fill();
        tree.Add<CornerView>().AddHeader(kit, UiKit.ContentArea(root));
        var keys = UiKit.Stack(root, "Keys", isColumn: false, 14f).Pin(AnchorPoint.BottomRight, 60f, 26f, 900f, 48f);
        keys.Object.Require<StackLayout>().Alignment = AnchorPoint.Right;
        AddKey(kit, keys, "Enter", "gallery.choose");
        AddKey(kit, keys, "Esc", "gallery.back");
        return tree;
    });

    private static void AddKey(UiKit kit, Element row, string key, string phrase)
    {
        var cap = UiKit.Shape(row, key, new BoxStyle
        {
            Fill = Palette.Paper,
            FillEnd = Palette.Mist,
            Radius = 9f,
            Outline = 4f,
            OutlineColor = Palette.Ink,
            ShadowColor = Palette.Ink,
            ShadowOffset = new Vector2(0f, -5f),
        });
        cap.SizeDelta = new Vector2(0f, 40f);
        cap.Object.Add(new StackLayout { Padding = new Margins(14f, 0f), Alignment = AnchorPoint.Center });
        var label = kit.Text(cap, "Key", TextRole.Heading, key);
        label.Size = 22f;
        label.Color = Palette.Ink;
        kit.Phrase(row, phrase, TextRole.Caption, phrase);
    }

    private void AddHeader(UiKit kit, Element board)
    {
        var row = UiKit.Stack(board, "Corner", isColumn: false, 18f).Pin(AnchorPoint.TopRight, 56f, 56f, 700f, 64f);
        row.Object.Require<StackLayout>().Alignment = AnchorPoint.Right;
        var purse = UiKit.Shape(row, "Purse", new BoxStyle
        {
            Fill = Palette.Ink with { A = 0.85f },
            Radius = 30f,
            Border = 3f,
            BorderColor = Palette.SunDeep,
            Outline = 4f,
            OutlineColor = Palette.Ink,
        });
        purse.SizeDelta = new Vector2(0f, 60f);
        purse.Object.Add(new StackLayout { Spacing = 10f, Padding = new Margins(12f, 0f, 26f, 0f), Alignment = AnchorPoint.Left });
        UiKit.Icon(purse, "Cash", kit.Icons.Cash).Element.SizeDelta = new Vector2(44f);
        kit.Text(purse, "Amount", TextRole.Number, "12,450").Color = Palette.Sun;
        foreach (var (code, language) in new[] { ("EN", SystemLanguage.English), ("RU", SystemLanguage.Russian) })
        {
            var button = kit.Button(row, code, ButtonStyleType.Neutral, key: null, size: ButtonSizeType.Small);
            button.Object.GetInChildren<Label>(includeInactive: true)!.Text = code;
            button.Clicked += () => ViewModel.ChooseLanguage.Execute(language);
            _languages[language] = button.Object.Require<ButtonTemplate>();
        }
    }
}
