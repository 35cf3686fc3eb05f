using System.Numerics;
using Skyline.Content.Ui.Hud.Battle;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Ui.Framework.Common.Effects;
using Skyline.Ui.Hud.HealthBars;

namespace Skyline.Content.Ui.Hud.Bars;

/// <summary>Builds health bars: slanted, with an ink frame and a bright separator at the fill's edge.</summary>
public static class BarWidgets
{
    private const float Slant = 0.3f;
    private const int PowerBlockCount = 4;

    internal static Vector2 PlayerBarSize { get; } = new(500f, 110f);

    /// <summary>A bar that is always opaque, for panels.</summary>
    public static HealthBar HealthBar(Element parent, string name) => HealthBar(parent, name, isFading: false);

    /// <summary>A fading bar gets a group of its own; a quiet one plays no show animation.</summary>
    public static HealthBar HealthBar(Element parent, string name, bool isFading, bool isQuiet = false)
    {
        var root = UiKit.Node(parent, name);
        root.SizeDelta = new Vector2(0f, 14f);
        if (isFading)
        {
            root.Object.Add<ElementGroup>();
        }

        root.Object.Add(Frame());
        var (impactSlider, impact) = AddFill(root, default);
        var (healthSlider, health) = AddFill(root, default);
        var separator = UiKit.Node(health.Element, "Separator");
        separator.AnchorMin = AnchorPoint.BottomRight;
        separator.AnchorMax = AnchorPoint.TopRight;
        separator.SizeDelta = new Vector2(3f, 0f);
        separator.Object.Add(new Box { IsHitTestable = false, Style = new BoxStyle { Fill = Palette.Paper, Slant = Slant } });
        return root.Object.Add(new HealthBar
        {
            Root = root.Object,
            HealthBarImage = health,
            HealthBarSlider = healthSlider,
            HealthBarImpact = impact,
            HealthBarImpactSlider = impactSlider,
            HealthBarSeparator = separator.Object,
            IgnoreChangeAlpha = !isFading,
            IsSkipPlayEnableAnimation = isQuiet,
        });
    }

    /// <summary>Portrait, health and power blocks.</summary>
    public static PlayerHealthBarView PlayerHealthBar(UiKit kit, Element parent)
    {
        var root = UiKit.Node(parent, "PlayerHealthBar");
        root.SizeDelta = PlayerBarSize;
        var bar = HealthBar(root, "Health");
        bar.Object.Require<Element>().Pin(AnchorPoint.TopRight, 0f, 24f, 380f, 32f);
        var power = UiKit.Stack(root, "Power", isColumn: false, 10f).Pin(AnchorPoint.TopLeft, 118f, 70f, 290f, 14f);
        var blocks = Enumerable.Range(0, PowerBlockCount).Select(_ => AddPowerBlock(power)).ToArray();
        var note = kit.Phrase(root, "Power's name", TextRole.Caption, "hud.focus");
        note.Size = 22f;
        note.IsWrapped = false;
        note.Element.Pin(AnchorPoint.TopLeft, 118f, 89f, 380f, 28f);
        PlaySize.AddNote(note.Element, readingTime: 30f);

        var flash = UiKit.Icon(root, "Flash", kit.Icons.Rays);
        flash.Element.Pin(AnchorPoint.Left, -35f, 0f, 180f, 180f);
        var icon = UiKit.Icon(root, "Portrait", null);
        icon.Element.Pin(AnchorPoint.Left, 0f, 0f, 110f, 110f);
        return root.Object.Add(new PlayerHealthBarView
        {
            IconImage = icon,
            HealthBar = bar,
            PowerBlocks = blocks,
            BlinkEffect = root.Object.Add(new BlinkScreenEffect
            {
                BlinkBG = flash,
                ShowColor = Palette.Paper,
                HideColor = Palette.Coral with { A = 0f },
                Curve = Curve.Linear((0f, 1f), (1f, 0f)),
                Duration = 0.3f,
                StopActiveAction = true,
            }),
        });
    }

    private static Slider AddPowerBlock(Element row)
    {
        var block = UiKit.Node(row, "Block");
        block.Object.Add(new LayoutHint { Flexible = Vector2.One });
        block.Object.Add(Frame());
        return AddFill(block, new BoxStyle { Fill = Palette.SunDeep, FillEnd = Palette.Sun }).Slider;
    }

    private static Box Frame() => new()
    {
        IsHitTestable = false,
        Style = new BoxStyle { Fill = Palette.Night, Radius = 2f, Slant = Slant, Outline = 3.5f, OutlineColor = Palette.Ink },
    };

    private static (Slider Slider, Box Fill) AddFill(Element track, BoxStyle style)
    {
        var bar = UiKit.Node(track, "Fill").Fill();
        var fill = bar.Object.Add(new Box { IsHitTestable = false, Style = style with { Slant = Slant, FillAngle = 90f } });
        return (bar.Object.Add(new Slider { IsFocusable = false, IsInteractable = false, Bar = bar, Value = 1f }), fill);
    }
}
