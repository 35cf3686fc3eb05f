using System.Numerics;
using Skyline.Content.Phrases;
using Skyline.Content.Sounds;
using Skyline.Engine.Numerics;
using Skyline.Engine.Running;
using Skyline.Engine.Scenes;
using Skyline.Engine.Windows;
using Skyline.Engine.Windows.Controls;
using Skyline.Engine.Windows.Elements;
using Skyline.Engine.Windows.Layout;
using Skyline.Localization;
using Skyline.Ui.Framework.Common.Styles;

namespace Skyline.Content.Windows.Gallery;

/// <summary>Every piece of the windows' style on one screen, to look at and to try out.</summary>
public sealed class WindowGallery
{
    public const string Name = "Gallery";

    private readonly LocalizedFrasesDatabase _phrases = PhraseBook.Load();
    private readonly WindowKit _kit;
    private readonly LanguageController _language;
    private readonly Canvas _canvas;
    private readonly Element _board;

    private WindowGallery()
    {
        _kit = new WindowKit(_phrases, new WindowIcons());
        var root = new SceneObject("Gallery");
        _canvas = root.Add<Canvas>();
        AddBackdrop();
        // All pieces stay together in the middle of windows that are wider or higher than usual.
        _board = WindowKit.Place(_canvas, "Board").Pin(Spot.Center, 0f, 0f, 1920f, 1080f);
        root.Add(new ControlSounds(new SoundCatalogue()));
        _language = root.Add(new LanguageController { Databases = [_phrases] });
    }

    public static void Open(Runtime runtime)
    {
        var gallery = new WindowGallery();
        gallery.Build();
        runtime.Scenes.Place(gallery._canvas.Object);
        runtime.Windows.Cancelled += gallery.GoBack;
    }

    private void GoBack()
    {
        if (_canvas.Object.GetBelow<Confirmation>() is null)
        {
            Confirmation.Open(_kit, _canvas);
        }
    }

    private void Build()
    {
        AddHeader();
        AddActions();
        AddSquad();
        AddSettings();
        AddStatus();
        AddKeys();
    }

    private void AddBackdrop()
    {
        WindowKit.Shape(_canvas, "Sky", new BoxStyle { Fill = Color.Hex(0x2A6FD6), FillEnd = Color.Hex(0x14205C), FillAngle = 20f }).Fill();
        AddBeam(Palette.Teal, 0.5f).Pin(Spot.Top, 260f, 0f, 420f, 1080f);
        AddBeam(Palette.Sky, 0.4f).Pin(Spot.Top, 640f, 0f, 160f, 1080f);
        WindowKit.Place(_canvas, "Dots").Fill().Object.Add(new Halftone
        {
            Color = Palette.Ink with { A = 0.35f },
            Spacing = 34f,
            Reach = 0.55f,
            Direction = new Vector2(0.35f, -1f),
        });
    }

    private Element AddBeam(Color color, float opacity) => WindowKit.Shape(_canvas, "Beam", new BoxStyle
    {
        Fill = color with { A = opacity },
        FillEnd = color with { A = 0f },
        Slant = 0.5f,
    });

    private void AddHeader()
    {
        var name = _kit.Phrase(_board, "Name", TextRole.Display, "gallery.name");
        name.Element.Pin(Spot.TopLeft, 64f, 34f, 1150f, 130f);
        (name.IsWrapped, name.IsShrunkToFit) = (false, true);
        var motto = _kit.Phrase(_board, "Motto", TextRole.Caption, "gallery.motto");
        motto.Element.Pin(Spot.TopLeft, 74f, 158f, 900f, 40f);

        var row = WindowKit.Stack(_board, "Corner", isColumn: false, 18f).Pin(Spot.TopRight, 56f, 56f, 700f, 64f);
        row.Object.Require<StackLayout>().Alignment = Spot.Right;
        var purse = WindowKit.Shape(row, "Purse", new BoxStyle
        {
            Fill = Palette.Ink with { A = 0.85f },
            Radius = 30f,
            Border = 3f,
            BorderColor = Palette.SunDeep,
            Outline = 4f,
            OutlineColor = Palette.Ink,
        });
        purse.SizeDelta = new Vector2(0f, 60f);
        purse.Object.Add(new StackLayout { Spacing = 10f, Padding = new Margins(12f, 0f, 26f, 0f), Alignment = Spot.Left });
        WindowKit.Picture(purse, "Cash", _kit.Icons.Cash).Element.SizeDelta = new Vector2(44f);
        _kit.Text(purse, "Amount", TextRole.Number, "12,450").Color = Palette.Sun;
        AddLanguage(row, "EN", SystemLanguage.English);
        AddLanguage(row, "RU", SystemLanguage.Russian);
    }

    private void AddLanguage(Element row, string code, SystemLanguage language)
    {
        var button = _kit.Button(row, code, ButtonStyleType.Neutral, code, size: ButtonSizeType.Small);
        button.Object.GetBelow<Label>(includeInactive: true)!.Text = code;
        button.Clicked += () => _language.SetLanguage(language);
        _language.SetLanguageEvent += Mark;
        Mark();

        void Mark() => button.Object.Require<ButtonTemplate>()
            .ApplyStyle(LanguageController.Language == language ? ButtonStyleType.CTA : ButtonStyleType.Neutral);
    }

    private void AddActions()
    {
        var panel = _kit.Panel(_board, "Actions", "gallery.actions").Pin(Spot.TopLeft, 64f, 268f, 520f, 700f);
        var column = WindowKit.Stack(panel, "Column", isColumn: true, 24f, new Margins(36f, 56f, 36f, 30f)).Fill();
        _kit.Button(column, "Play", ButtonStyleType.CTA, "gallery.play", _kit.Icons.Play);
        _kit.Button(column, "Upgrade", ButtonStyleType.SubCTA, "gallery.upgrade", _kit.Icons.Bolt);
        _kit.Badge(_kit.Button(column, "Claim", ButtonStyleType.Claim, "gallery.claim", _kit.Icons.Star).Element, "3");
        _kit.Button(column, "Map", ButtonStyleType.Neutral, "gallery.map", _kit.Icons.Map);
        _kit.Button(column, "Locked", ButtonStyleType.Neutral, "gallery.locked", _kit.Icons.Lock).IsInteractable = false;
        var row = WindowKit.Stack(column, "Row", isColumn: false, 22f);
        row.SizeDelta = new Vector2(0f, 80f);
        var leave = _kit.Button(row, "Leave", ButtonStyleType.Cancel, "gallery.leave");
        leave.Object.Add(new LayoutHint { Flexible = new Vector2(1f, 0f) });
        leave.Clicked += () => Confirmation.Open(_kit, _canvas);
        _kit.IconButton(row, "Gear", ButtonStyleType.Neutral, _kit.Icons.Gear);
        _kit.IconButton(row, "Close", ButtonStyleType.Cancel, _kit.Icons.Close);
    }

    private void AddSquad()
    {
        var panel = _kit.Panel(_board, "Squad", "gallery.squad", Palette.Violet).Pin(Spot.TopLeft, 632f, 268f, 600f, 700f);
        var list = WindowKit.List(panel, "List", 18f);
        list.Element.Fill(new Margins(26f, 48f, 26f, 22f));
        (string Name, Color Color, int Level, float Progress)[] heroes =
        [
            ("Velkar", Palette.Teal, 12, 0.7f), ("Tolvark", Palette.SunDeep, 9, 0.35f), ("Gromdar", Palette.Mist, 7, 0.9f),
            ("Quillon", Palette.Lime, 5, 0.15f), ("Valdric", Palette.Sky, 3, 0.5f), ("Ylvra", Palette.Coral, 1, 0.05f),
        ];
        foreach (var (name, color, level, progress) in heroes)
        {
            AddHero(list.Content!, name, color, level, progress);
        }
    }

    private void AddHero(Element list, string name, Color color, int level, float progress)
    {
        var card = WindowKit.Place(list, name);
        card.SizeDelta = new Vector2(0f, 132f);
        var box = card.Object.Add<Box>();
        card.Object.Add<Button>();
        CardStyle.Apply(card.Object.Add(new ControlLook { Box = box }), color);
        var emblem = WindowKit.Shape(card, "Emblem", new BoxStyle
        {
            Fill = ButtonStyles.Lit(color, 0.25f),
            FillEnd = Color.Lerp(color, Palette.Ink, 0.35f),
            Radius = 14f,
            Slant = 0.12f,
            Outline = 4f,
            OutlineColor = Palette.Ink,
        });
        emblem.Pin(Spot.Left, 24f, 0f, 92f, 96f);
        emblem.Object.Require<Box>().IsTarget = false;
        var letter = _kit.Text(emblem, "Letter", TextRole.Title, name[..1]);
        (letter.Size, letter.Alignment) = (62f, Spot.Center);
        letter.Element.Fill();

        var title = _kit.Text(card, "Name", TextRole.Title, name);
        (title.Size, title.IsWrapped) = (34f, false);
        title.Element.Pin(Spot.TopLeft, 142f, 18f, 260f, 44f);
        var rank = _kit.Phrase(card, "Level", TextRole.Heading, "gallery.level", $"{level}");
        (rank.Size, rank.Alignment, rank.Color) = (24f, Spot.Right, ButtonStyles.Lit(color, 0.35f));
        rank.Element.Pin(Spot.TopRight, 28f, 20f, 200f, 40f);
        var meter = _kit.Meter(card, "Progress", ButtonStyles.Lit(color, 0.2f), Color.Lerp(color, Palette.Ink, 0.25f));
        meter.Value = progress;
        meter.Element.Fill(new Margins(148f, 84f, 34f, 24f));
    }

    private void AddSettings()
    {
        var panel = _kit.Panel(_board, "Settings", "gallery.settings", Palette.TealDeep).Pin(Spot.TopRight, 56f, 268f, 576f, 396f);
        var column = WindowKit.Stack(panel, "Column", isColumn: true, 14f, new Margins(34f, 52f, 34f, 22f)).Fill();
        AddSlider(column, "gallery.music", _kit.Icons.Music, 0.7f);
        AddSlider(column, "gallery.sound", _kit.Icons.Sound, 0.45f);
        AddToggle(column, "gallery.shake", true);
        AddToggle(column, "gallery.hints", true);
        AddToggle(column, "gallery.invert", false);
    }

    private void AddSlider(Element column, string key, Sprite icon, float value)
    {
        var row = Row(column, key, 54f);
        WindowKit.Picture(row, "Icon", icon, Palette.Sun).Element.SizeDelta = new Vector2(34f);
        var label = _kit.Phrase(row, "Label", TextRole.Body, key);
        label.IsWrapped = false;
        label.Object.Add(new LayoutHint { Preferred = new Vector2(140f, 0f) });
        var slider = _kit.Slider(row, "Slider");
        slider.Value = value;
        slider.Object.Add(new LayoutHint { Flexible = new Vector2(1f, 0f) });
    }

    private void AddToggle(Element column, string key, bool isOn)
    {
        var row = Row(column, key, 54f);
        var label = _kit.Phrase(row, "Label", TextRole.Body, key);
        label.Object.Add(new LayoutHint { Flexible = new Vector2(1f, 0f) });
        _kit.Toggle(row, "Toggle").IsOn = isOn;
    }

    private static Element Row(Element column, string name, float height)
    {
        var row = WindowKit.Stack(column, name, isColumn: false, 16f);
        row.SizeDelta = new Vector2(0f, height);
        return row;
    }

    private void AddStatus()
    {
        var panel = _kit.Panel(_board, "Status", "gallery.status", Palette.SunDeep).Pin(Spot.TopRight, 56f, 716f, 576f, 252f);
        WindowKit.Picture(panel, "Heart", _kit.Icons.Heart, Palette.Coral).Element.Pin(Spot.TopLeft, 32f, 50f, 40f, 40f);
        var health = _kit.Meter(panel, "Health", Palette.Coral, Palette.CoralDeep);
        health.Value = 0.64f;
        health.Element.Pin(Spot.TopLeft, 92f, 52f, 300f, 34f);
        var burst = WindowKit.Picture(panel, "Burst", _kit.Icons.Burst);
        burst.Element.Pin(Spot.TopRight, -14f, -40f, 178f, 178f);
        burst.Object.LocalRotation = Maths.Euler(0f, 0f, 8f);
        var combo = _kit.Text(burst.Element, "Combo", TextRole.Title, "x17");
        (combo.Size, combo.Alignment) = (54f, Spot.Center);
        combo.Element.Fill();
        var tip = _kit.Phrase(panel, "Tip", TextRole.Body, "gallery.tip");
        tip.Alignment = Spot.TopLeft;
        tip.Element.Fill(new Margins(34f, 118f, 128f, 14f));
    }

    private void AddKeys()
    {
        var row = WindowKit.Stack(_board, "Keys", isColumn: false, 14f).Pin(Spot.BottomRight, 60f, 26f, 900f, 48f);
        row.Object.Require<StackLayout>().Alignment = Spot.Right;
        AddKey(row, "Enter", "gallery.choose");
        AddKey(row, "Esc", "gallery.back");
    }

    private void AddKey(Element row, string key, string phrase)
    {
        var cap = WindowKit.Shape(row, key, new BoxStyle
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
        cap.Object.Add(new StackLayout { Padding = new Margins(14f, 0f), Alignment = Spot.Center });
        var label = _kit.Text(cap, "Key", TextRole.Heading, key);
        (label.Size, label.Color) = (22f, Palette.Ink);
        _kit.Phrase(row, phrase, TextRole.Caption, phrase);
    }
}
