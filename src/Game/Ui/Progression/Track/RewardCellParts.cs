/*
 * Bundles the elements of one reward cell, so that code for either kind of cell can work on the
 * same set. It holds references only and has no behaviour of its own. All parts are required and
 * init-only: whoever builds a cell has to supply the whole set at once, and a part can't be
 * exchanged for another afterwards.
 */
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Common.Items;

namespace Skyline.Ui.Progression.Track;

/// <summary>The elements that both kinds of reward cell are made of.</summary>
public sealed class RewardCellParts
{
    public required Image Background { get; init; }

    public required Image Border { get; init; }

    public required Image Glow { get; init; }

    public required Image DisabledBackground { get; init; }

    public required Image CollectedBackground { get; init; }

    public required Image Icon { get; init; }

    public required Image Lock { get; init; }

    /// <summary>Covers the cell.</summary>
    public required Button CollectButton { get; init; }

    public required SceneObject FreeLabel { get; init; }

    public required SceneObject CollectedMark { get; init; }

    public required SceneObject AdsRoot { get; init; }

    public required Button AdsButton { get; init; }

    public required ProcessingButtonView ProcessingButton { get; init; }

    public required LocalizedCanvasTextController Label { get; init; }

    public required Label LevelText { get; init; }

    public required FadingTip Tip { get; init; }

    public required DistrictProgressionRewardViewAnimation Animation { get; init; }
}
