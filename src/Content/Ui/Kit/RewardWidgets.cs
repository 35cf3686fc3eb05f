using System.Numerics;
using Skyline.Content.Ui.Heroes;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Localization;
using Skyline.Services.Badges;
using Skyline.Ui.Framework.Common.Badges;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Heroes.Skills;

namespace Skyline.Content.Ui.Kit;

/// <summary>The widgets that all windows with rewards share.</summary>
public static class RewardWidgets
{
    /// <summary>A square reward in the frame of its rarity; it starts revealed.</summary>
    public static ContentItemView ContentItem(UiKit kit, Element parent, float size)
    {
        var root = UiKit.Node(parent, "Item");
        root.SizeDelta = new Vector2(size);
        var back = UiKit.Icon(root, "Back", null);
        back.Element.Fill().Object.IsActive = false;
        Centered(kit.Text(back.Element, "Unknown", TextRole.Title, "?")).Size = size * 0.5f;
        var front = UiKit.Icon(root, "Front", null);
        front.Element.Fill();
        var icon = UiKit.Icon(front.Element, "Icon", null);
        icon.Element.Fill(size * 0.2f).Shift = new Vector2(0f, size * 0.09f);
        var shard = UiKit.Icon(front.Element, "Shard", kit.Icons.Bolt, Palette.Violet);
        shard.Element.Pin(AnchorPoint.TopLeft, size * 0.06f, size * 0.06f, size * 0.24f, size * 0.24f);
        var amount = Centered(kit.Text(front.Element, "Amount", TextRole.Number));
        amount.Size = Math.Max(24f, size * 0.22f);
        amount.Element.Pin(AnchorPoint.Bottom, 0f, size * 0.05f, size, size * 0.26f);
        return root.Object.Add(new ContentItemView
        {
            RewardFront = front.Object, RewardBack = back.Object, Icon = icon, AmountLabel = amount, ShardIcon = shard,
            RarityFrontBackground = front, RarityBackBackground = back,
            FrontSprites = kit.Icons.Rewards.Frames, BackSprites = kit.Icons.Rewards.Frames,
        });
    }

    /// <summary>A centred row of a coin and a number; the row is the label's parent.</summary>
    public static Label IconAndNumber(UiKit kit, Element parent, string name, float height, out Image icon)
    {
        var row = UiKit.Stack(parent, name, isColumn: false, height * 0.2f);
        row.Object.Require<StackLayout>().Alignment = AnchorPoint.Center;
        icon = UiKit.Icon(row, "Icon", kit.Icons.Cash);
        icon.Element.SizeDelta = new Vector2(height);
        var amount = kit.Text(row, "Amount", TextRole.Number);
        amount.Size = height * 0.8f;
        amount.IsWrapped = false;
        return amount;
    }

    /// <summary>A button that starts a bulletin. Its owner listens to the button and hands the view's model to the ad wrapper.</summary>
    public static (Button Button, ProcessingButtonView View) WatchButton(
        UiKit kit, Element parent, string key = "reward.watch", ButtonSizeType size = ButtonSizeType.Large)
    {
        var button = kit.Button(parent, "Watch", ButtonStyleType.SubCTA, key, kit.Icons.Play, size);
        var busy = kit.Text(button.Element, "Busy", TextRole.Number, "…");
        busy.Object.IsActive = false;
        return (button, button.Object.Add(new ProcessingButtonView
        {
            ButtonContentRoot = button.Object.FindDescendant("Label")!, ProcessingRoot = busy.Object,
        }));
    }

    /// <summary>A skill's preview over its icon and name, 480 x 360.</summary>
    public static SkillPreviewView SkillPreview(UiKit kit, Element parent, bool isDescribed = false)
    {
        var root = UiKit.Node(parent, "Skill preview");
        root.SizeDelta = new Vector2(480f, 360f);
        var (video, still) = SkillWidgets.Video(root, "Video");
        video.Object.Require<Element>().Pin(AnchorPoint.Top, 0f, 0f, 480f, 270f);
        var icon = new SkillWidgets().Icon(root, "Icon", isOffered: true);
        icon.Object.Require<Element>().Pin(AnchorPoint.BottomLeft, -6f, 0f, 104f, 104f);
        var name = kit.Phrase(root, "Name", TextRole.Title, null);
        name.Size = 38f;
        name.IsWrapped = false;
        name.ShrinksToFit = true;
        name.Element.Pin(AnchorPoint.BottomRight, 0f, 12f, 366f, 60f);
        var description = isDescribed ? Centered(kit.Phrase(root, "Description", TextRole.Body, null)) : null;
        description?.Element.Pin(AnchorPoint.Bottom, 0f, -42f, 860f, 36f);
        return root.Object.Add(new SkillPreviewView
        {
            SkillIconView = icon, Name = name.Object.Require<LocalizedCanvasTextController>(),
            Description = description?.Object.Require<LocalizedCanvasTextController>(), VideoPreview = video, ImagePreview = still,
        });
    }

    /// <summary>A wobbling badge at the parent's top right corner with the sum of some counters.</summary>
    public static AnimatedVisualNotificationView Badge(UiKit kit, Element parent, params IReadOnlyList<string> keys)
    {
        var count = kit.Badge(parent, "");
        var badge = count.Object.Parent!;
        badge.Require<Box>().IsHitTestable = false;
        var wobble = new UiClip("Wobble", 2.4f) { Loops = true }
            .Scale(Curve.Smooth((0f, 1f), (0.15f, 1.25f), (0.3f, 0.95f), (0.45f, 1f), (2.4f, 1f)));
        return badge.Add(new AnimatedVisualNotificationView
        {
            Animation = badge.Add<UiAnimator>().With(wobble),
            CountLabel = count,
            Selectors = [.. keys.Select(static key => new VisualNotificationKeySelector(key))],
        });
    }

    /// <summary>Slowly turning rays, centred in the parent.</summary>
    public static Element Rays(UiKit kit, Element parent, float size, Color color)
    {
        var rays = UiKit.Icon(parent, "Rays", kit.Icons.Rays, color).Element.Pin(AnchorPoint.Center, 0f, 0f, size, size);
        AutoPlay.Add(rays, new UiClip("Turn", 24f) { Loops = true }.Rotation(Curve.Linear((0f, 0f), (24f, -360f))));
        return rays;
    }

    /// <summary>Centres a one-line label in its parent.</summary>
    public static Label Centered(Label label)
    {
        label.Alignment = AnchorPoint.Center;
        label.IsWrapped = false;
        label.ShrinksToFit = true;
        label.Element.Fill();
        return label;
    }
}
