using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Info;

/// <summary>The card of a side-mission chain that is offered to the player.</summary>
public sealed record ProposedSideMissionChainInfo
{
    public SideMissionChainId? ChainId { get; set; }

    public LocalizationId? ChainLocalizedName { get; set; }

    public LocalizationId? ChainLocalizedDescription { get; set; }

    /// <summary>The index of the chain's next mission.</summary>
    public int MissionIndex { get; set; }

    public int MissionCount { get; set; }

    public SpriteAssetId? BorderSprite { get; set; }

    public SpriteAssetId? ChainSprite { get; set; }

    public SpriteAssetId? ChainTypeSprite { get; set; }

    public bool Continue { get; set; }

    public bool Replay { get; set; }
}
