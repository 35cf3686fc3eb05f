using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Shapes;
using Skyline.Localization;
using Skyline.Ui.Hud.SkillButtons;
using Skyline.Ui.Hud.SkillButtons.Panels;
using Skyline.Utilities.UiAnimations;

namespace Skyline.Content.Ui.Hud.Battle;

/// <summary>Builds the round skill buttons and their panels.</summary>
internal sealed class SkillButtonWidgets(UiKit kit)
{
    public const float PassiveSize = 56f;

    private const string Circle = "M50 1 A49 49 0 1 0 50 99 A49 49 0 1 0 50 1 Z";
    private const string Hole = "M50 10 A40 40 0 1 1 50 90 A40 40 0 1 1 50 10 Z";

    /// <summary>The key covers the top of a ring, where the gap of one that is nearly full would be.</summary>
    private static readonly Quaternion FromBelow = Maths.Euler(0f, 0f, 180f);

    /// <summary>And the key of the button below an ultimate's covers its bottom.</summary>
    private static readonly Quaternion FromAside = Maths.Euler(0f, 0f, 90f);

    private static readonly Color Dimmed = Palette.Mist with { A = 0.45f };

    private readonly Sprite _disc = new VectorSprite("Disc", 100f, 100f).Fill(Circle);
    private readonly Sprite _ring = new VectorSprite("Ring", 100f, 100f).Fill(Circle + Hole);
    private readonly Sprite _ultimateIdle = new VectorSprite("Ultimate", 100f, 100f).Fill(Circle, Palette.Dusk, Palette.Night);
    private readonly Sprite _ultimateReady = new VectorSprite("Ultimate ready", 100f, 100f).Fill(Circle, Palette.Coral, Palette.CoralDeep);

    /// <summary>A button with its key and its name; hidden until it is bound to a skill.</summary>
    public SkillInputView Button(Element parent, string name, float size)
    {
        var root = UiKit.Node(parent, name);
        root.Object.IsActive = false;
        var button = root.Object.Add<SkillInputButton>();
        BattleWindows.AddHighlight(root, size / 2f);
        var face = UiKit.Node(root, "Face").Fill();
        var panels = Panels(face, size);
        var caption = kit.Phrase(root, "Caption", TextRole.Caption, "");
        caption.Size = 22f;
        caption.Alignment = AnchorPoint.Center;
        caption.IsWrapped = false;
        caption.Element.Pin(AnchorPoint.Bottom, 0f, -32f, size + 32f, 28f);
        var key = KeyCap.Create(kit, root);
        key.Element.Pin(AnchorPoint.Top, 0f, -32f, 36f, 36f);
        return root.Object.Add(new SkillInputView
        {
            InputButton = button,
            ReloadTypes = panels,
            AnimatedImage = root.Object.Add(new AnimatedImage { Target = face.Object }),
            Glyph = key,
            Caption = caption.Object.Require<LocalizedCanvasTextController>(),
        });
    }

    /// <summary>The display of a passive skill, which has no key.</summary>
    public Template<SkillInputView> CreatePassiveTemplate() => new("PassiveSkill", () =>
    {
        var tree = new SceneObject("PassiveSkill");
        tree.Add(new SkillInputView { ReloadTypes = Panels(tree.Add<Element>().Fill(), PassiveSize) });
        return tree;
    });

    public UltimatePanel Ultimate(Element parent, float size)
    {
        var panel = Panel(parent, "Ultimate");
        var flame = Layer(panel, "Flame", kit.Icons.Rays, Palette.Sun, -0.3f * size);
        Layer(panel, "Outline", _disc, Palette.Ink, -4f);
        var background = Layer(panel, "Background", _ultimateIdle, Color.White);
        var fill = Radial(Layer(panel, "Fill", _ring, Color.White));
        fill.Object.LocalRotation = FromAside;
        return panel.Object.Add(new UltimatePanel
        {
            FlameImage = flame,
            BackgroundImage = background,
            FillProgress = fill,
            ActiveImage = Layer(panel, "Ready", _ring, Palette.Sun),
            Icon = new() { Backrgound = SkillIcon(panel, size), ActiveBackrgoundColor = Palette.Paper, DisabledBackrgoundColor = Dimmed },

            // Gold only once it is ready.
            FillColorStart = Palette.CoralDeep,
            FillColorEnd = Palette.Coral,
            ActiveUltimateSprite = _ultimateReady,
            NonActiveUltimateSprite = _ultimateIdle,
            ActiveAnimation = panel.Object.Add<UiAnimator>().With(
                new UiClip(UltimatePanel.ActivateAnimationClip, 0.35f).Scale(Curve.Smooth((0f, 1f), (0.12f, 1.3f), (0.35f, 1f))),
                new UiClip(UltimatePanel.ActiveAnimationClip, 1.5f) { Loops = true }
                    .Rotation(Curve.Linear((0f, 0f), (1.5f, -90f)), flame.Object.Name)),
        });
    }

    private static Element Panel(Element parent, string name)
    {
        var panel = UiKit.Node(parent, name).Fill();
        panel.Object.IsActive = false;
        return panel;
    }

    private static Image Layer(Element parent, string name, Sprite? sprite, Color color, float inset = 0f)
    {
        var image = UiKit.Icon(parent, name, sprite, color);
        image.Element.Fill(inset);
        return image;
    }

    private static Image Radial(Image image)
    {
        image.FillMethod = FillMethod.Radial;
        image.Fill = 0f;
        return image;
    }

    /// <summary>As large as the disc allows below the key.</summary>
    private static Image SkillIcon(Element panel, float size)
    {
        var icon = Layer(panel, "Icon", null, Palette.Paper);
        icon.Element.Fill(new Margins(0.12f * size, 0.15f * size, 0.12f * size, 0.09f * size));
        return icon;
    }

    /// <summary>The dark disc with the icon, and a bright rim while the skill can be used.</summary>
    private static AvaliableButtonContoller Face(Element panel, float size, bool hasRim = true)
    {
        Disc("Disc", new BoxStyle
        {
            Fill = Palette.Night, Outline = 4f, OutlineColor = Palette.Ink,
        });
        return new AvaliableButtonContoller
        {
            Panel = hasRim ? Disc("Rim", new BoxStyle { Border = 4f, BorderColor = Palette.Teal }) : null,
            Backrgound = SkillIcon(panel, size),
            ActiveBackrgoundColor = Palette.Paper,
            DisabledBackrgoundColor = Dimmed,
        };

        SceneObject Disc(string name, BoxStyle style)
        {
            var disc = UiKit.Node(panel, name).Fill().Object;
            disc.Add(new Box { Style = style with { Radius = size / 2f }, IsHitTestable = false });
            return disc;
        }
    }

    private Dictionary<SkillCooldownType, ReloadBase> Panels(Element parent, float size)
    {
        var plain = Panel(parent, "Default");
        return new()
        {
            [SkillCooldownType.None] = plain.Object.Add(new DefaultPanel { Icon = Face(plain, size) }),
            [SkillCooldownType.Cooldown] = Cooldown(Panel(parent, "Cooldown"), size),
            [SkillCooldownType.Charges] = Charges(Panel(parent, "Charges"), size),
            [SkillCooldownType.Ultimate] = Ultimate(parent, size),
            [SkillCooldownType.PassiveCooldown] = Passive(Panel(parent, "Passive"), size),
        };
    }

    private CooldownPanel Cooldown(Element panel, float size)
    {
        var face = Face(panel, size);
        var shade = Radial(Layer(panel, "Shade", _disc, Palette.Ink with { A = 0.6f }));
        var seconds = Number(shade.Element, 38f);
        seconds.Element.Fill();
        return panel.Object.Add(new CooldownPanel { Icon = face, CooldownImage = shade, CooldownText = seconds });
    }

    private ChargePanel Charges(Element panel, float size) => panel.Object.Add(new ChargePanel
    {
        Icon = Face(panel, size, hasRim: false),
        ChargeCooldown = Radial(Layer(panel, "Recharge", _disc, Palette.Teal with { A = 0.25f })),
        ChargesBarBg = Ring(panel, Palette.Slate),
        ChargesBarMain = Ring(panel, Palette.Teal),
        ChargeCount = CornerNumber(panel),
    });

    private PassiveCooldownPanel Passive(Element panel, float size) => panel.Object.Add(new PassiveCooldownPanel
    {
        Icon = Face(panel, size),
        CooldownImage = Radial(Layer(panel, "Recharge", _ring, Palette.Teal)),
        CooldownText = CornerNumber(panel),
    });

    private SegmentedRing Ring(Element panel, Color color)
    {
        var ring = UiKit.Node(panel, "Ring").Fill().Object.Add(new SegmentedRing { Sprite = _ring, Color = color });
        ring.Object.LocalRotation = FromBelow;
        return ring;
    }

    private Label CornerNumber(Element panel)
    {
        var label = Number(panel, 33f);
        label.Element.Pin(AnchorPoint.BottomRight, 4f, 20f, 36f, 36f).Pivot = AnchorPoint.Center;
        return label;
    }

    private Label Number(Element parent, float fontSize)
    {
        var label = kit.Text(parent, "Number", TextRole.Number);
        label.Size = fontSize;
        label.Alignment = AnchorPoint.Center;
        label.IsWrapped = false;
        return label;
    }
}
