using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>The saved game: everything the game remembers of one player.</summary>
/// <remarks>
/// The initializers of this and the other records hold for new games only. What an existing game lacks is read as 0, false or null: give it
/// its value in a migration step.
/// </remarks>
public sealed class GameState
{
    /// <summary>The installation that created the game.</summary>
    public string? DeviceId { get; set; }

    public ApplicationStoreName ApplicationStore { get; set; }

    /// <summary>The application's version that created the game or last brought it up to date.</summary>
    public string? ClientVersion { get; set; }

    public bool IsWelcomeChestShown { get; set; }

    public bool IsNewFeatureScreenShown { get; set; }

    public bool IsProgressionUnlockShownAfterMigration { get; set; }

    public bool IsNeedShowProgressionPopup { get; set; }

    public string? LevelsDatabaseId { get; set; }

    public QualityLevel? QualityLevel { get; set; }

    public DateTime CreatedAt { get; set; }

    public InventoryState Inventory { get; set; } = new();

    public PlayerState Player { get; set; } = new();

    public CampaignProgressState CampaignProgress { get; set; } = new();

    public EncounterProgressState EncounterProgress { get; set; } = new();

    public SideMissionProgressState SideMissionProgress { get; set; } = new();

    public CharacterSetState CharacterSet { get; set; } = new();

    public CharacterSkinUnlockerSetState CharacterSkinUnlockerSet { get; set; } = new();

    public HeroSquadState HeroesSquad { get; set; } = new();

    public OfferSetState OfferSet { get; set; } = new();

    public NotConsumedContentState NotConsumedContent { get; set; } = new();

    public CampaignStatsState CampaignStats { get; set; } = new();

    public TutorialProgressState TutorialProgress { get; set; } = new();

    public DailyRewardsState DailyRewards { get; set; } = new();

    public InternalStatsState InternalStats { get; set; } = new();

    public CharacterUnlockState CharacterUnlock { get; set; } = new();

    public PromoCharactersState PromoCharacters { get; set; } = new();

    public LootBoxProgressState LootBoxProgressState { get; set; } = new();

    public ShopState ShopState { get; set; } = new();

    public DistrictSetState DistrictSet { get; set; } = new();

    public DistrictProgressionSetState DistrictProgressionSet { get; set; } = new();

    public TimerSetState TimerSetState { get; set; } = new();

    public MissionChainState MissionChainState { get; set; } = new();

    /// <summary>Null until the daily gift is first looked at.</summary>
    public PremiumSubscriptionState? PremiumSubscription { get; set; }
}
