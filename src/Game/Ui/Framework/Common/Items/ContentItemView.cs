/*
 * Draws a ContentItemViewModel on a two-sided card. The settable properties carry the names used
 * in the view model's DataBinding attributes and pass each value to an image, label or scene
 * object. Which side shows isn't bound: a caller picks it through Reveal.
 */
using System.Globalization;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Metagame.Core.Contents;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Items;

/// <summary>Shows a reward: covered until it is revealed, then with its icon, amount and frame.</summary>
public sealed class ContentItemView : ComponentViewBase<ContentItemViewModel>
{
    public required SceneObject RewardFront { get; init; }

    public required SceneObject RewardBack { get; init; }

    public required Image Icon { get; init; }

    public required Label AmountLabel { get; init; }

    public required Image RarityFrontBackground { get; init; }

    public required Image RarityBackBackground { get; init; }

    public required Image ShardIcon { get; init; }

    public IReadOnlyList<RaritySprite> FrontSprites { get; init; } = [];

    public IReadOnlyList<RaritySprite> BackSprites { get; init; } = [];

    public Rarity Rarity
    {
        // Sets both sides at once, so Reveal only has to switch objects.
        set
        {
            RarityBackBackground.Sprite = Find(BackSprites, value);
            RarityFrontBackground.Sprite = Find(FrontSprites, value);
        }
    }

    public Sprite? IconSprite
    {
        set => Icon.Sprite = value;
    }

    public int Amount
    {
        set => AmountLabel.Text = value.ToString(CultureInfo.InvariantCulture);
    }

    public bool ShowShardIcon
    {
        set => ShardIcon.Object.IsActive = value;
    }

    public bool ShowAmountLabel
    {
        set => AmountLabel.Object.IsActive = value;
    }

    public void Reveal(bool isRevealed)
    {
        // Exactly one side is active after each call.
        RewardFront.IsActive = isRevealed;
        RewardBack.IsActive = !isRevealed;
    }

    /// <summary>
    /// Hands this view's element to the view model, where other code can read the item's position.
    /// </summary>
    protected override void OnBind() => ViewModel.ViewTransform.Value = Object.Get<Element>();

    /// <summary>
    /// RaritySprite is a struct, so a rarity without an entry yields a default value whose Sprite
    /// is null. The first of several entries wins.
    /// </summary>
    private static Sprite? Find(IReadOnlyList<RaritySprite> sprites, Rarity rarity) =>
        sprites.FirstOrDefault(entry => entry.Rarity == rarity).Sprite;
}
