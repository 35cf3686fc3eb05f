using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Info;

/// <summary>What unlocking one hero of a sequence takes.</summary>
public interface ICharacterUnlockItemInfo
{
    CharacterId CharacterId { get; set; }

    /// <summary>The campaign level from which completed levels grant parts of the hero.</summary>
    int CampaignLevelRequired { get; set; }

    int CharacterPartsRequired { get; set; }

    /// <summary>The parts that each completed campaign level grants.</summary>
    int CharacterPartsLevelReward { get; set; }

    /// <summary>The fraction of the required parts that one boost grants.</summary>
    double BoostPercent { get; set; }
}
