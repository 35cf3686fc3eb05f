/*
 * Holds the requirements and rewards for one hero in an unlock sequence;
 * CharacterUnlockConfiguration copies these values into the saved game's state, so they are
 * templates rather than progress.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <summary>What unlocking one hero of a sequence takes.</summary>
public sealed class CharacterUnlockSequenceItemConfig : ICharacterUnlockItemInfo
{
    public required CharacterId CharacterId { get; set; }

    public int CampaignLevelRequired { get; set; }

    public int CharacterPartsRequired { get; set; }

    public int CharacterPartsLevelReward { get; set; }

    public double BoostPercent { get; set; }
}
