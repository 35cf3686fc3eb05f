using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Engine.Ui.Shapes;
using Skyline.Localization;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Settings;
using Skyline.Ui.Settings.Languages;

namespace Skyline.Content.Ui.Settings;

/// <summary>The pause menu: options on the left, the ways on at the right, and the language list in a dialog of its own.</summary>
internal static class SettingsWindow
{
    private const float RowHeight = 60f;
    private const float ControlWidth = 230f;

    public static Template<SettingsPopupView> Create(UiKit kit) => UiKit.Popup("Settings", root =>
    {
        var main = new Dialog(kit, root, "settings.title", ViewSizeType.Medium);
        main.CloseButton.Object.Add(new ButtonShortcut { Action = InputActions.Settings });
        var isForDevelopers = Runtime.Current.DebugPanel is not null;
        var options = UiKit.Stack(main.Panel, "Options", isColumn: true, isForDevelopers ? 7f : 22f).Fill(new Margins(44f, 66f, 404f, 36f));
        var sounds = AddToggle(kit, options, "settings.sounds", kit.Icons.Sound);
        var music = AddToggle(kit, options, "settings.music", kit.Icons.Music);
        var vibration = AddToggle(kit, options, "settings.vibration", kit.Icons.Bolt);
        var language = AddRowButton(kit, options, "language", kit.Icons.Globe, key: null);
        var camera = AddRowButton(kit, options, "settings.camera", kit.Icons.Camera, "settings.camera.open");
        var sensitivity = AddSlider(kit, options, "settings.sensitivity");
        var unitSpeed = AddSlider(kit, options, "settings.speed");
        unitSpeed.Object.IsActive = isForDevelopers;

        var actions = UiKit.Stack(main.Panel, "Actions", isColumn: true, 42f).Fill(new Margins(616f, 66f, 44f, 44f));
        actions.Object.Require<StackLayout>().Alignment = AnchorPoint.Top;
        var resume = kit.Button(actions, "Continue", ButtonStyleType.CTA, "settings.continue");
        var restart = kit.Button(actions, "Restart", ButtonStyleType.Neutral, "settings.restart", size: ButtonSizeType.Small);
        UiKit.Node(actions, "Gap").Object.Add(new LayoutHint { Flexible = Vector2.UnitY });
        kit.Phrase(actions, "Saved", TextRole.Note, "settings.saved").Alignment = AnchorPoint.Center;
        var leave = kit.Button(actions, "Leave", ButtonStyleType.Cancel, "settings.leave", size: ButtonSizeType.Small);
        Array.ForEach([resume, restart, leave], button => KeyCap.AddAnswer(kit, button));
        main.FocusFirst(resume);

        var links = UiKit.Stack(main.Root, "Links", isColumn: false, 24f).Pin(AnchorPoint.Center, 0f, -350f, 1400f, RowHeight);
        links.Object.Require<StackLayout>().Alignment = AnchorPoint.Center;
        var privacy = AddLink(kit, links, "settings.privacy");
        var social = UiKit.Stack(links, "Social", isColumn: false, 24f);
        var version = kit.Text(main.Root, "Version", TextRole.Note);
        version.Alignment = AnchorPoint.Center;
        version.Element.Pin(AnchorPoint.Bottom, 0f, 36f, 1800f, 30f);

        var languages = new Dialog(kit, root, "language", ViewSizeType.Small);
        var list = UiKit.Stack(languages.Panel, "Languages", isColumn: true, 30f).Fill(new Margins(140f, 60f, 140f, 40f));
        list.Object.Require<StackLayout>().Alignment = AnchorPoint.Center;
        return new SettingsPopupView
        {
            MainPanel = main.Root.Object,
            LanguagesPanel = languages.Root.Object,
            BackButtons = [main.CloseButton, resume],
            CameraSettingsButton = camera,
            RestartButton = restart,
            RestartText = restart.Object.FindDescendant("Label")!.Require<LocalizedCanvasTextController>(),
            LeaveButton = leave,
            OpenLanguagesButton = language,
            CloseLanguagesButton = languages.CloseButton,
            PrivacyPolicyButton = privacy,
            SocialPanel = social.Object,
            SocialButton = AddLink(kit, social, "settings.social"),
            PhotoButton = AddLink(kit, social, "settings.photos"),
            SoundsToggle = sounds,
            MusicToggle = music,
            VibroToggle = vibration,
            UnitSpeedSlider = unitSpeed,
            CameraSpeedSlider = sensitivity,
            LanguageSelector = list.Object.Add(new SelectLanguagePanelView { ListParent = list.Object }),
            CurrentLanguageLabel = language.Object.Require<ButtonTemplate>().Text!,
            VersionLabel = version,
        };
    });

    private static Button AddLink(UiKit kit, Element row, string key) =>
        kit.Button(row, key, ButtonStyleType.Neutral, key, size: ButtonSizeType.Small);

    private static Element AddRow(UiKit kit, Element column, string key, Sprite icon)
    {
        var row = kit.Row(column, key, icon, Palette.Sky);
        row.SizeDelta = new Vector2(0f, RowHeight);
        return row;
    }

    private static Button AddRowButton(UiKit kit, Element column, string rowKey, Sprite icon, string? key)
    {
        var button = kit.Button(AddRow(kit, column, rowKey, icon), "Open", ButtonStyleType.Neutral, key, size: ButtonSizeType.Small);
        button.Element.SetWidth(ControlWidth);
        return button;
    }

    private static SliderView AddSlider(UiKit kit, Element column, string key)
    {
        var group = UiKit.Stack(column, key, isColumn: true, 0f);
        var value = kit.Text(kit.Row(group, key), "Value", TextRole.Heading);
        return group.Object.Add(new SliderView { Slider = kit.Slider(group, "Slider"), ValueLabel = value });
    }

    /// <summary>Both words stay in sight, and the knob lies under the one that applies.</summary>
    private static SettingsToggleView AddToggle(UiKit kit, Element column, string key, Sprite icon)
    {
        const float Half = ControlWidth / 2f - 8f;
        var row = AddRow(kit, column, key, icon);
        var button = kit.Button(row, "Toggle", ButtonStyleType.Disable, key: null, size: ButtonSizeType.Small);
        button.Element.SetWidth(ControlWidth);
        var face = UiKit.Node(button.Element, "Face").Fill();
        face.Object.Add(new LayoutHint { IsIgnored = true });
        var knob = UiKit.Icon(face, "Knob", null);
        knob.Element.Pin(AnchorPoint.Center, 0f, 0f, Half, 46f);
        return row.Object.Add(new SettingsToggleView
        {
            Control = button,
            Icon = knob,
            OnState = new(new Vector2(Half / 2f, 0f), Palette.Ink, Knob(Palette.Teal, Palette.TealDeep)),
            OffState = new(new Vector2(-Half / 2f, 0f), Palette.Mist, Knob(Palette.Paper, Palette.Mist)),
            OnStateLabel = Word("settings.on", Half / 2f),
            OffStateLabel = Word("settings.off", -Half / 2f),
        });

        Label Word(string word, float x)
        {
            var label = kit.Phrase(face, word, TextRole.Heading, word);
            label.Size = 22f;
            label.Alignment = AnchorPoint.Center;
            label.IsUpperCase = true;
            label.Element.Pin(AnchorPoint.Center, x, 0f, Half, 46f);
            return label;
        }

        static Sprite Knob(Color top, Color bottom) => new VectorSprite("Toggle knob", Half, 46f)
            .Fill("M14 0 L99 0 Q107 0 106 8 L102 38 Q101 46 93 46 L8 46 Q0 46 1 38 L5 8 Q6 0 14 0 Z", top, bottom);
    }
}
