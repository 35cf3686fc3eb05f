using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Previews;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Engine.Ui.Shapes;
using Skyline.Localization;
using Skyline.Ui.Heroes.Skills;
using State = Skyline.Ui.Heroes.Skills.SkillIconViewModel.SkillUpgradeState;

namespace Skyline.Content.Ui.Heroes;

/// <summary>The widgets that show a skill, on the hero screen and wherever one is offered.</summary>
public sealed class SkillWidgets
{
    private readonly Dictionary<State, (Sprite Background, Color Color)> _styles;

    public SkillWidgets()
    {
        var locked = (Disc("Locked skill", Palette.Slate, Palette.SlateDeep, Palette.Night), Palette.Mist with { A = 0.45f });
        _styles = new()
        {
            [State.Locked] = locked,
            [State.LentHero] = locked,
            [State.CanUpgrade] = (Disc("Available skill", Palette.Sun, Palette.Iris, Palette.IrisDeep), Palette.Paper),
            [State.MaxLevel] = (Disc("Owned skill", Palette.Paper, Palette.Teal, Palette.TealDeep), Color.White),
            [State.Lent] = (Disc("Lent skill", Palette.Sun, Palette.Teal, Palette.TealDeep), Color.White),
        };
    }

    /// <summary>A plain white disc.</summary>
    public Sprite Flash { get; } = new VectorSprite("Skill flash", 100f, 100f).Fill("M50 4 A46 46 0 1 0 50 96 A46 46 0 1 0 50 4 Z");

    /// <summary>A round icon that fills its element. A skill on offer doesn't look locked, as it can be had here.</summary>
    public SkillIconView Icon(Element parent, string name, bool isOffered = false)
    {
        var background = UiKit.Icon(parent, name, null);
        var icon = UiKit.Icon(background.Element, "Icon", null);
        icon.Element.AnchorMin = new Vector2(0.2f);
        icon.Element.AnchorMax = new Vector2(0.8f);
        return background.Object.Add(new SkillIconView
        {
            Background = background,
            SkillIcon = icon,
            Looks = isOffered ? new(_styles) { [State.Locked] = _styles[State.CanUpgrade] } : _styles,
        });
    }

    /// <summary>A framed 16:9 screen, and the still image that it shows while there is no clip.</summary>
    public static (VideoPlayer Player, Image Still) Video(Element parent, string name)
    {
        var frame = UiKit.Shape(parent, name, new BoxStyle
        {
            Fill = Palette.IrisDeep,
            FillEnd = Palette.Night,
            Radius = 14f,
            Outline = 4f,
            OutlineColor = Palette.Ink,
        });
        var screen = UiKit.Icon(frame, "Screen", null);
        screen.Element.Fill();
        var still = UiKit.Icon(frame, "Still", null);
        still.Element.Fill(48f);
        return (frame.Object.Add(new VideoPlayer { Screen = screen }), still);
    }

    /// <summary>One step of a combo.</summary>
    internal static Template<SkillComboView> CreateComboTemplate(UiKit kit) => UiKit.Template("Combo step", root =>
    {
        root.Object.Add(new StackLayout { Spacing = 10f, Alignment = AnchorPoint.Left });
        var label = kit.Phrase(root, "Label", TextRole.Note, null);
        label.IsWrapped = false;
        var icons = UiKit.Stack(root, "Icons", isColumn: false, 8f);
        return new SkillComboView
        {
            Label = label.Object.Require<LocalizedCanvasTextController>(),
            PassiveFrase = "combo.passive",
            TapFrase = "combo.tap",
            HoldFrase = "combo.hold",
            Key = KeyCap.Create(kit, root),
            Counter = kit.Text(root, "Counter", TextRole.Heading),
            Parent = icons.Object,
            Icon = UiKit.Template("Button", static icon =>
            {
                icon.SizeDelta = new Vector2(44f);
                return new Image();
            }),
        };
    });

    private static VectorSprite Disc(string name, Color rim, Color top, Color bottom) => new VectorSprite(name, 100f, 100f)
        .Fill("M50 0 A50 50 0 1 0 50 100 A50 50 0 1 0 50 0 Z", Palette.Ink)
        .Fill("M50 4 A46 46 0 1 0 50 96 A46 46 0 1 0 50 4 Z", rim)
        .Fill("M50 9 A41 41 0 1 0 50 91 A41 41 0 1 0 50 9 Z", top, bottom);
}
