using Skyline.Content.Controls;
using Skyline.Content.Ui.Cutscenes;
using Skyline.Content.Ui.Hud.Missions;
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
    private const float ButtonSize = 88f;
    private const float UltimateSize = 120f;
    private const float ColumnPitch = 122f;
    private const float RowPitch = 154f;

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
            HeroSenseButton = LootWidgets.AddSenseButton(kit, root),
            SkillsViewVariants = [new(SkillsViewVariantName.New, AddSkillButtons(kit, root, widgets))],
        });

        var keys = AddLegend(captured, InputDeviceKind.KeyboardAndMouse);
        AddHint(kit, keys, "hud.move", InputActions.Up, InputActions.Left, InputActions.Down, InputActions.Right);
        AddHint(kit, keys, "hud.pointer", InputActions.FreePointer);
        AddHint(kit, AddLegend(captured, InputDeviceKind.Gamepad), "hud.menu", InputActions.TogglePointer);
        var menuKeys = AddLegend(free, InputDeviceKind.Gamepad);
        AddHint(kit, menuKeys, "hud.open", InputActions.Submit);
        AddHint(kit, menuKeys, "hud.play", InputActions.TogglePointer);
        SwingLessonHints.AddTo(kit, root);
        SkillHints.AddLines(kit, root);
        ChaseAdvice.AddTo(kit, root);
        return tree;
    });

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

    private static InputPopupSkillsViewVariant AddSkillButtons(UiKit kit, Element parent, SkillButtonWidgets widgets)
    {
        var panel = UiKit.Node(parent, "Skills").Pin(AnchorPoint.BottomRight, Margin, 70f, 4f * ColumnPitch, 3f * RowPitch);
        var zip = Button(1, 0, ButtonSize, SkillFamilies.WebZip, SkillFamilies.Sprint);
        var shoot = Button(3, 1, ButtonSize, SkillFamilies.Shoot);
        ChaseHighlights.Add(kit, zip, shoot);
        return panel.Object.Add(new InputPopupSkillsViewVariant
        {
            PreparedButtons =
            [
                Button(0, 0, ButtonSize, SkillFamilies.WebSwing, SkillFamilies.Jump),
                zip,
                Button(2, 0, ButtonSize, SkillFamilies.Evade),
                Button(3, 0, ButtonSize, SkillFamilies.Interaction),
                Button(0, 1, ButtonSize, SkillFamilies.Attack),
                Button(1, 1, ButtonSize, SkillFamilies.Special),
                Button(2, 1, ButtonSize, SkillFamilies.Gadget),
                shoot,
                Button(0, 2, UltimateSize, SkillFamilies.Ultimate),
            ],
            SlotsForSkills = [.. Enumerable.Range(0, 3).Select(PassiveSlot)],
        });

        SkillButtonPrepared Button(int column, int row, float size, params string[] families)
        {
            var view = widgets.Button(panel, families[0], size);
            var x = column * ColumnPitch - (size - ButtonSize) / 2f;
            view.Object.Require<Element>().Pin(AnchorPoint.BottomRight, x, row * RowPitch, size, size);
            SkillHints.AddRings(view.Object.Require<Element>(), families[0]);
            return new SkillButtonPrepared(families, view);
        }

        Element PassiveSlot(int index)
        {
            const float size = SkillButtonWidgets.PassiveSize;
            return UiKit.Node(panel, "Passive").Pin(AnchorPoint.BottomRight, 138f + index * (size + 16f), 2f * RowPitch, size, size);
        }
    }

    private static Element AddLegend(Element parent, InputDeviceKind device)
    {
        var legend = UiKit.Stack(parent, $"Legend for {device}", isColumn: false, 30f).Pin(AnchorPoint.BottomLeft, Margin, 40f, 460f, 36f);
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
        (label.Size, label.IsWrapped) = (22f, false);
    }
}
