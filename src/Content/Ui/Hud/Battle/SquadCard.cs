using System.Numerics;
using Skyline.Content.Ui.Hud.Bars;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Shapes;
using Skyline.Localization;
using Skyline.Ui.Heroes;
using Skyline.Ui.Hud.Squad;

namespace Skyline.Content.Ui.Hud.Battle;

/// <summary>The card of a hero who waits to be switched in.</summary>
internal static class SquadCard
{
    public const float Width = 210f;

    private const float Height = 56f;
    private const string Plate = "M28 4 L206 4 L197 52 L28 52 Z";

    public static Template<HeroSquadMemberView> Create(UiKit kit, SkillButtonWidgets skillButtons)
    {
        var (selected, active, dead) = (Back("Selected", Palette.TealDeep), Back("Active", Palette.Dusk), Back("Dead", Palette.CoralDeep));
        var gray = new Material("Locked hero");
        return new("SquadCard", () =>
        {
            var tree = new SceneObject("SquadCard");
            var root = tree.Add<Element>();
            root.SizeDelta = new Vector2(Width, Height);
            root.Object.Add(new HudPlate());

            // A card has a key of its own, and the menu's first button gets the focus.
            var button = tree.Add(new Button { IsFocusable = false });
            BattleWindows.AddHighlight(root, Height / 2f);
            var back = UiKit.Icon(root, "Back", null);
            back.Element.Fill();

            var name = kit.Phrase(root, "Name", TextRole.Caption, "");
            name.Size = 24f;
            name.IsWrapped = false;
            name.Element.Pin(AnchorPoint.Left, Width + 14f, 0f, 160f, 32f);
            PlaySize.AddNote(name.Element, readingTime: 6f);
            name.Element.Object.Add(new HudPlate());
            var health = BarWidgets.HealthBar(root, "Health");
            health.Object.Require<Element>().Pin(AnchorPoint.Left, 68f, 0f, 84f, 14f);

            var portrait = UiKit.Icon(root, "Portrait", null);
            portrait.Element.Pin(AnchorPoint.Left, -2f, 0f, Height + 4f, Height + 4f);
            var ultimate = skillButtons.Ultimate(UiKit.Node(root, "Ultimate").Pin(AnchorPoint.Right, 14f, 0f, 36f, 36f), 36f);
            ultimate.SetSprite(kit.Icons.Bolt);
            var key = KeyCap.Create(kit, root);
            key.Element.Pin(AnchorPoint.Left, -36f, 0f, 36f, 36f);

            tree.Add(new HeroSquadMemberView
            {
                BackgroundIcon = back,
                SelectedBack = selected,
                ActiveBack = active,
                DeadBack = dead,
                NameLabel = name.Object.Require<LocalizedCanvasTextController>(),
                CharacterSelectView = portrait.Object.Add(
                    new CharacterSelectButtonView { IconImage = portrait, NotObtainetMaterial = gray }),
                UltimateView = ultimate,
                HealthBar = health,
                SelectButton = button,
                Glyph = key,
            });
            return tree;
        });
    }

    private static VectorSprite Back(string name, Color color) => new VectorSprite($"{name} card", Width, Height)
        .Fill(Plate, color with { A = 0.88f }, Palette.Night with { A = 0.88f })
        .Stroke(Plate, 4f, Palette.Ink);
}
