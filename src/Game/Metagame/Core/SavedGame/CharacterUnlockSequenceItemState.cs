using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>What unlocking one hero of the sequence takes.</summary>
public sealed class CharacterUnlockSequenceItemState : ICharacterUnlockItemInfo
{
    public required CharacterId CharacterId { get; set; }

    public int CampaignLevelRequired { get; set; }

    public int CharacterPartsRequired { get; set; }

    public int CharacterPartsLevelReward { get; set; }

    /// <summary>The fraction of the required parts that one boost grants.</summary>
    public double BoostPercent { get; set; }
}
