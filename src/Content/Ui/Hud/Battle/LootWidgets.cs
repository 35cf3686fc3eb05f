using System.Numerics;
using Skyline.Configuration.Assets;
using Skyline.Content.Ui.Dialogue;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Content.Ui.Rewards;
using Skyline.Content.Ui.Tutorials;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Shapes;
using Skyline.Localization;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Hud.LootBoxes;

namespace Skyline.Content.Ui.Hud.Battle;

/// <summary>The prompt of a loot box and the hero-sense button.</summary>
internal static class LootWidgets
{
    public static SpriteAsset[] CreateIcons(UiIcons icons) =>
    [
        new(new("ChestLootBox"), icons.Rewards.Chest),
        new(new("GraffitiLootBox"), CitySprites.Create(icons).First(static sprite => sprite.Id == "Counter.Graffiti").Sprite),
    ];

    public static Template<LootBoxPopupView> CreatePrompt(UiKit kit) => UiKit.Popup("LootBox", root =>
    {
        var button = InteractionPrompt.AddButton(kit, root, "Open box", ButtonStyleType.Claim);
        var watch = UiKit.Stack(button.Element, "Watch", isColumn: false, 10f, new Margins(14f, 0f));
        watch.Object.Add(new Box { Style = new BoxStyle { Fill = Palette.Night, Radius = 12f }, IsHitTestable = false });
        watch.SizeDelta = new Vector2(0f, 48f);
        UiKit.Icon(watch, "Play", kit.Icons.Play, Palette.Teal).Element.SizeDelta = new Vector2(26f);
        kit.Phrase(watch, "Text", TextRole.Heading, "reward.watch").IsWrapped = false;
        var boxIcon = UiKit.Icon(button.Element, "Box", sprite: null);
        boxIcon.Element.SizeDelta = new Vector2(58f);
        boxIcon.Object.SiblingIndex = 0;
        var busy = kit.Text(button.Element, "Busy", TextRole.Number, "…");
        busy.Object.IsActive = false;
        var label = button.Object.FindDescendant("Label")!;

        var cashRoot = UiKit.Node(root, "Cash").Pin(AnchorPoint.Center, 0f, 0f, 290f, 70f);
        var cash = ResultWidgets.Income(kit, cashRoot);
        cash.Object.Require<Element>().Fill();
        return new LootBoxPopupView
        {
            ViewCanvasGroup = root.Object.Add<ElementGroup>(),
            OpenLootBoxButton = button.Object.Add(new OpenBoxInputView
            {
                Button = button, BoxIcon = boxIcon, AdWatchIcon = watch.Object,
                Label = label.Require<LocalizedCanvasTextController>(),
            }),
            WatchAdProcessingButton = button.Object.Add(
                new ProcessingButtonView { ButtonContentRoot = label, ProcessingRoot = busy.Object }),
            Cash = cash,
            CashRoot = cashRoot,
            HeadOffset = new Vector3(0f, 110f, 0f),
        };
    });

    public static HeroSenseInputView AddSenseButton(UiKit kit, Element root)
    {
        var icon = new VectorSprite("Hero sense", 100f, 100f)
            .Fill("M50 38 L62 50 L50 62 L38 50 Z")
            .Stroke("M32 32 Q18 50 32 68 M68 32 Q82 50 68 68 M18 18 Q-6 50 18 82 M82 18 Q106 50 82 82", 9f);
        var button = kit.IconButton(root, "Hero sense", ButtonStyleType.Neutral, icon, ButtonSizeType.Small);

        // In the corner, clear of the fight and the radio.
        button.Element.Pin(AnchorPoint.BottomLeft, BattleWindows.Margin, 66f, 60f, 60f);
        button.Object.IsActive = false;
        KeyCap.AddShortcut(kit, button, InputActions.HeroSense);
        SkillHints.AddRings(button.Element, InputActions.HeroSense);
        var caption = kit.Phrase(button.Element, "Caption", TextRole.Caption, "action.HeroSense");
        caption.Size = 22f;
        caption.IsWrapped = false;
        caption.Element.Pin(AnchorPoint.Left, 77f, 4f, 122f, 28f);
        PlaySize.AddNote(caption.Element, readingTime: 30f);
        caption.Object.Add(new HudPlate());

        // An image of its own: the button tints the one that it came with.
        button.Object.FindDescendant("Icon")!.IsActive = false;
        var image = UiKit.Icon(button.Element, "Rings", icon);
        image.Element.Fill(10f);
        var pulse = new UiClip("Pulse", 0.9f) { Loops = true }.Scale(Curve.Smooth((0f, 1f), (0.2f, 1.5f), (0.6f, 1f))).Event(0.2f, "Beat");
        return button.Object.Add(new HeroSenseInputView
        {
            Button = button, MainIcon = image, IdleColor = Palette.Paper, SensingColor = Palette.Sun,
            Animation = image.Object.Add<UiAnimator>().With(pulse),
        });
    }
}
