/*
 * Works out the golden chest's reward and price from the campaign's current level, through the
 * configuration.
 */
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Chests;

/// <summary>The chest that is bought with hero tokens; its kind and price follow the campaign.</summary>
public sealed class GoldenChest(CampaignProgressState campaignProgressState, IGoldenChestConfiguration goldenChestConfiguration)
{
    private readonly CampaignProgressState _campaignProgressState = AssertUtils.Required(campaignProgressState);
    private readonly IGoldenChestConfiguration _goldenChestConfiguration = AssertUtils.Required(goldenChestConfiguration);

    /// <summary>
    /// Looked up on each read, so a level change alters it even in an instance already handed out.
    /// </summary>
    public ChestSet Reward => new(_goldenChestConfiguration.GetChest(_campaignProgressState.CurrentLevel), 1);

    /// <summary>
    /// Uses the same level as Reward, so both match as long as the level stays.
    /// </summary>
    public HeroToken OpenPrice => _goldenChestConfiguration.GetOpenPrice(_campaignProgressState.CurrentLevel);
}
