using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Skills;

namespace Skyline.Metagame.Features.Districts;

/// <summary>Shows and hands out the rewards of districts. In place of a thing that the player owns there is another.</summary>
public interface IDistrictProgressionService
{
    IReadOnlyList<ProgressionReward> GetAllRewards(DistrictId districtId);

    /// <summary>The reward that comes next.</summary>
    ProgressionReward GetCurrentReward(DistrictId districtId);

    /// <summary>The reward of the level that the player has reached.</summary>
    ProgressionReward GetLastAvailableReward(DistrictId districtId);

    IReadOnlyList<ProgressionReward> GetHighlightedRewards(DistrictId districtId);

    /// <summary>The next great reward that the player doesn't own already.</summary>
    ProgressionReward? FindNextUncollectedHighlightedReward(DistrictId districtId);

    /// <summary>Grants the next reward, and tells what was granted in fact.</summary>
    IContent CollectCurrentReward(DistrictId districtId);

    /// <summary>Gives the player the collected heroes and gadgets that earlier versions lost when a hero was on loan.</summary>
    void GrantMissingRewards();

    void ShowScreen(DistrictId districtId);

    IReadOnlyList<Skill> GetRandomSkills(int count);
}
