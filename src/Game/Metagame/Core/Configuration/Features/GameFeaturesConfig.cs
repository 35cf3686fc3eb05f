using System.Numerics;

namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>Feature flags and modes.</summary>
public sealed class GameFeaturesConfig
{
    public bool IsCombatMessagesFeatureEnabled { get; set; }

    public bool IsComboMeterFeatureEnabled { get; set; }

    /// <summary>Changes nothing as long as no <see cref="Utilities.Haptics.DeviceVibrator.Vibrator"/> is set.</summary>
    public bool IsVibrationEnabled { get; set; }

    /// <summary>Sounds play while this and the player's own switch are on.</summary>
    public bool IsSoundsEnabled { get; set; }

    /// <summary>Changes nothing: no skill graph asks for it.</summary>
    public bool IsAutoMoveToEnemyEnabled { get; set; }

    /// <summary>Changes nothing: there are no advertisements between missions.</summary>
    public bool IsInterstitialFallbackAdEnabled { get; set; }

    public bool IsRewardedFallbackAdEnabled { get; set; }

    public bool IsSkillTutorialEnabled { get; set; }

    /// <summary>Campaign rewards follow the dynamic reward rules in place of each mission's own reward.</summary>
    public bool IsDynamicRegularRewardEnabled { get; set; }

    /// <summary>The cases after campaign levels follow the dynamic reward rules.</summary>
    public bool IsDynamicCasesRewardEnabled { get; set; }

    public bool IsCharacterUnlockBoostEnabled { get; set; }

    /// <summary>Changes nothing: there are no advertisements between missions.</summary>
    public bool IsInterstitialThrottlingForLevelsEnabled { get; set; }

    /// <summary>Changes nothing: there are no advertisements between missions.</summary>
    public bool NoInterstitialAdForFreeRAMEnabled { get; set; }

    /// <summary>Heroes are presented after missions; nothing costs real money.</summary>
    public bool IsInAppPurchaseEnabled { get; set; }

    /// <summary>The joystick stays fixed instead of following the touch.</summary>
    public bool IsStaticJoystickEnabled { get; set; }

    public bool IsHeroSenseEnabled { get; set; }

    public required UiInputAnalyticConfig UiInputAnalytic { get; set; }

    public required PlayerSkillsAnalyticConfig PlayerSkillsAnalytic { get; set; }

    public bool IsEncountersEnabled { get; set; }

    public bool IsEnemyHealthBarEnabled { get; set; }

    /// <summary>The reward screen can't be left while it offers the main hero's evasion for the first time.</summary>
    public bool IsExitButtonHiddenWhileEvasionIsNotReceived { get; set; }

    /// <summary>How the skills on the reward screen are ordered by price.</summary>
    public SortOrder MissionRewardSkillsSortOrder { get; set; }

    /// <summary>How the skills on the reward screen are picked.</summary>
    public SkillPriorityOrder MissionRewardSkillsPriorityOrder { get; set; }

    public bool IsMissionRewardSkillForAdEnabled { get; set; }

    public bool IsCameraSpeedEffectEnabled { get; set; }

    /// <summary>Random skills cost at most the cheapest skill's price times this.</summary>
    public int CheapSkillPriceMultiplier { get; set; }

    /// <summary>The factor that the reward screen offers for a level's cash.</summary>
    public int CashMultiplier { get; set; }

    /// <summary>The settings screen's music switch works.</summary>
    public bool MusicAvailability { get; set; }

    /// <summary>The settings screen's sound switch works.</summary>
    public bool SoundAvailability { get; set; }

    /// <summary>What music starts with until the player chooses.</summary>
    public bool MusicEnabled { get; set; }

    /// <summary>What sound starts with until the player chooses.</summary>
    public bool SoundEnabled { get; set; }

    /// <summary>Changes nothing.</summary>
    public bool IsSideMissionsEnabled { get; set; }

    public bool IsGraffitiEnabled { get; set; }

    /// <summary>Webs are drawn and web shots used; off replaces them by stun shots.</summary>
    public bool IsWebVisible { get; set; }

    /// <summary>Newly unlocked features are announced after campaign missions.</summary>
    public bool IsBlockingTutorialEnabled { get; set; }

    public bool IsAdLoadingAnalyticsEnabled { get; set; }

    public bool IsDangerSenseEnabled { get; set; }

    /// <summary>Every enemy shows its own threat; off shows the highest one on the player.</summary>
    public bool ShowDangerOnEnemies { get; set; }

    public bool IsActiveEnemiesAttackDelay { get; set; }

    /// <summary>How random skill rewards are picked.</summary>
    public SkillPriorityOrder RewardSkillsPriorityOrder { get; set; }

    /// <summary>The lowest and the highest price of a skill that is picked by price.</summary>
    public Vector2 RewardSkillsPriceRange { get; set; }

    public bool IsNeedScrollOnProgressionFirstOpen { get; set; }

    /// <summary>A selected side mission brings the player to its place.</summary>
    public bool IsAutoTeleportToSideMissionEnabled { get; set; }

    /// <summary>That place is the quest giver's, where there is one.</summary>
    public bool IsAutoTeleportToQuestGiverEnabled { get; set; }

    /// <summary>Changes nothing: there are no advertisements between missions.</summary>
    public bool LoadInterstitialFromSpecificCampaignLevel { get; set; }

    public bool IsFreeFallAnimationVariationEnabled { get; set; }

    public bool DisableLootBoxesHighlight { get; set; }

    /// <summary>Poses distant enemies less often.</summary>
    public bool IsEnemyAnimatorCullingEnabled { get; set; }
}
