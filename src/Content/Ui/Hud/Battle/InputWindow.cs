using Skyline.Content.Ui.Cutscenes;
using Skyline.Content.Ui.Hud.Missions;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Tutorials;
using Skyline.Engine.Input;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Presentation.Input;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Hud.SkillButtons;

namespace Skyline.Content.Ui.Hud.Battle;

/// <summary>The on-screen controls. A key has the same place for every hero: moving below, fighting above.</summary>
internal static class InputWindow
{
    private const float Margin = BattleWindows.Margin;
    private const float UltimateSize = 120f;

    public static Template<InputPopupView> Create(UiKit kit, SkillButtonWidgets widgets) => new("Input", () =>
    {
        var tree = new SceneObject("Input") { IsActive = false };
        var root = tree.Add<Element>().Fill();
        var free = UiKit.Node(root, "Free pointer").Fill();
        free.Object.IsActive = false;
        var captured = UiKit.Node(root, "Captured pointer").Fill();
        var touch = UiKit.Node(free, "Touch").Fill();
        tree.Add(new FreePointerOverlay { WhileFree = free.Object, WhileCaptured = captured.Object, OnTouchscreen = touch.Object });
        tree.Add(new InputPopupView
        {
            ViewCanvasGroup = tree.Add<ElementGroup>(),
            RotationJoystick = AddCameraArea(free),
            Joystick = AddStick(touch),
            HeroSenseButton = AddSenseButton(kit, root),
            SkillsViewVariants = [new(SkillsViewVariantName.New, AddSkillButtons(kit, root, widgets))],
        });

        // Every key is shown on its button as well, which is not so on a gamepad.
        var atFirst = UiKit.Node(captured, "At first").Fill();
        PlaySize.AddNote(atFirst, readingTime: 30f);
        var keys = AddLegend(atFirst, InputDeviceKind.KeyboardAndMouse);
        AddHint(kit, keys, "hud.move", InputActions.Up, InputActions.Left, InputActions.Down, InputActions.Right);
        AddHint(kit, keys, "hud.pointer", InputActions.FreePointer);
        AddHint(kit, AddLegend(captured, InputDeviceKind.Gamepad), "hud.menu", InputActions.TogglePointer);
        var menuKeys = AddLegend(free, InputDeviceKind.Gamepad);
        AddHint(kit, menuKeys, "hud.open", InputActions.Submit);
        AddHint(kit, menuKeys, "hud.play", InputActions.Back);
        SwingLessonHints.AddTo(kit, root);
        SkillHints.AddLines(kit, root);
        ChaseAdvice.AddTo(kit, root);
        return tree;
    });

    private static HeroSenseInputView AddSenseButton(UiKit kit, Element parent)
    {
        var view = LootWidgets.AddSenseButton(kit, parent);
        view.Object.Add(new HudPlate());
        return view;
    }

    /// <summary>Leaves out the squad cards and the menu, which lie under this popup.</summary>
    private static RotationJoystick AddCameraArea(Element parent)
    {
        var area = UiKit.Shape(parent, "Camera area", default).Fill(new Margins(Margin + SquadCard.Width + 20f, 160f, 0f, 0f));
        return area.Object.Add(new RotationJoystick { SensitivityX = 240f, SensitivityY = 160f, InverseY = true });
    }

    private static VirtualJoystick AddStick(Element parent)
    {
        var area = UiKit.Shape(parent, "Stick", default).Pin(AnchorPoint.BottomLeft, 0f, 0f, 480f, 440f);
        var ring = UiKit.Shape(area, "Ring", new BoxStyle
        {
            Fill = Palette.Ink with { A = 0.35f }, Radius = 100f, Border = 4f, BorderColor = Palette.Paper with { A = 0.7f },
        });
        ring.Pin(AnchorPoint.BottomLeft, 0f, 0f, 200f, 200f).Pivot = AnchorPoint.Center;
        var handle = UiKit.Shape(ring, "Handle", new BoxStyle
        {
            Fill = Palette.Paper, FillEnd = Palette.Mist, Radius = 42f, Outline = 4f, OutlineColor = Palette.Ink,
        });
        handle.Pin(AnchorPoint.Center, 0f, 0f, 84f, 84f);
        return area.Object.Add(new VirtualJoystick { Ring = ring, Handle = handle, Group = area.Object.Add<ElementGroup>() });
    }

    private static InputPopupSkillsViewVariant AddSkillButtons(
        UiKit kit, Element parent, SkillButtonWidgets widgets)
    {
        var root = UiKit.Node(parent, "Skills").Pin(AnchorPoint.BottomRight, Margin, 70f, 488f, 462f);
        var panel = root.Object.Add<SkillPanel>();
        var fade = root.Object.Add<FighterFade>();
        root.Object.Add(new PlaySize { Arrange = panel.Arrange, HasNews = () => panel.HasNews });
        var zip = Button(1, 0, SkillFamilies.WebZip, SkillFamilies.Sprint);
        var shoot = Button(3, 1, SkillFamilies.Shoot);
        ChaseHighlights.Add(kit, zip, shoot);
        const float passiveSize = SkillButtonWidgets.PassiveSize;
        var passives = UiKit.Node(root, "Passives").Pin(AnchorPoint.BottomRight, 0f, 0f, 3f * passiveSize, passiveSize);
        panel.PlacePassives(passives);
        return root.Object.Add(new InputPopupSkillsViewVariant
        {
            PreparedButtons =
            [
                Button(0, 0, SkillFamilies.WebSwing, SkillFamilies.Jump),
                zip,
                Button(2, 0, SkillFamilies.Evade),
                Button(3, 0, SkillFamilies.Interaction),
                Button(0, 1, SkillFamilies.Attack),
                Button(1, 1, SkillFamilies.Special),
                Button(2, 1, SkillFamilies.Gadget),
                shoot,
                Button(0, 2, SkillFamilies.Ultimate),
            ],
            SlotsForSkills = [.. Enumerable.Range(0, 3).Select(index => UiKit.Node(passives, "Passive")
                .Pin(AnchorPoint.BottomRight, index * (passiveSize + 16f), 0f, passiveSize, passiveSize))],
        });

        SkillButtonPrepared Button(int column, int row, params string[] families)
        {
            var size = families.Contains(SkillFamilies.Ultimate) ? UltimateSize : SkillPanel.ButtonSize;
            var slot = UiKit.Node(root, $"{families[0]} slot");
            var view = widgets.Button(slot, families[0], size);
            panel.Place(slot, view, column, row, size);
            fade.Add(slot);
            var button = view.Object.Require<Element>().Fill();
            SkillHints.AddRings(button, families[0]);
            button.Object.Add(new HudPlate(fringe: 36f));
            return new SkillButtonPrepared(families, view);
        }
    }

    private static Element AddLegend(Element parent, InputDeviceKind device)
    {
        var legend = UiKit.Stack(parent, $"Legend for {device}", isColumn: false, 30f);
        legend.Pin(AnchorPoint.BottomLeft, Margin + 104f, 36f, 440f, 36f);
        legend.Object.Add(new HudPlate());
        legend.Object.Add(new DeviceOnly { Device = device, Group = legend.Object.Add<ElementGroup>() });
        return legend;
    }

    private static void AddHint(UiKit kit, Element row, string phrase, params string[] actions)
    {
        var hint = UiKit.Stack(row, phrase, isColumn: false, 10f);
        foreach (var action in actions)
        {
            KeyCap.Create(kit, hint, action);
        }

        var label = kit.Phrase(hint, "Label", TextRole.Caption, phrase);
        label.Size = 22f;
        label.IsWrapped = false;
    }
}
