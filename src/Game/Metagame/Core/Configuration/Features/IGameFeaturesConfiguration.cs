using System.Numerics;

namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>Reads the feature flags.</summary>
public interface IGameFeaturesConfiguration
{
    bool IsCombatMessagesFeatureEnabled { get; }

    bool IsComboMeterFeatureEnabled { get; }

    bool IsVibrationEnabled { get; }

    bool IsSoundsEnabled { get; }

    bool IsAutoMoveToEnemyEnabled { get; }

    bool IsInterstitialFallbackAdEnabled { get; }

    bool IsRewardedFallbackAdEnabled { get; }

    bool IsSkillTutorialEnabled { get; }

    bool IsCharacterUnlockBoostEnabled { get; }

    bool IsInterstitialThrottlingForLevelsEnabled { get; }

    bool NoInterstitialAdForFreeRAMEnabled { get; }

    bool IsInAppPurchaseEnabled { get; }

    /// <summary>Setting it changes the current document for the rest of the run.</summary>
    bool IsStaticJoystickEnabled { get; set; }

    bool IsHeroSenseEnabled { get; }

    bool CollectUiInputAnalytic { get; }

    IReadOnlyList<string> UiInputAnalyticButtonNames { get; }

    bool IsDynamicRegularRewardEnabled { get; }

    bool IsDynamicCasesRewardEnabled { get; }

    bool IsEncountersEnabled { get; }

    bool IsEnemyHealthBarEnabled { get; }

    bool IsExitButtonHiddenWhileEvasionIsNotReceived { get; }

    bool CollectPlayerSkillsAnalytic { get; }

    IReadOnlyList<string> PlayerSkillsAnalyticSkillKeys { get; }

    bool IsMissionRewardSkillForAdEnabled { get; }

    bool IsCameraSpeedEffectEnabled { get; }

    SortOrder MissionRewardSkillsSortOrder { get; }

    SkillPriorityOrder MissionRewardSkillsPriorityOrder { get; }

    int CheapSkillPriceMultiplier { get; }

    int CashMultiplier { get; }

    bool MusicAvailability { get; }

    bool SoundAvailability { get; }

    bool MusicEnabled { get; }

    bool SoundEnabled { get; }

    /// <summary>Nothing reads it.</summary>
    bool IsSideMissionsEnabled { get; }

    bool IsGraffitiEnabled { get; }

    bool IsWebVisible { get; }

    bool IsBlockingTutorialEnabled { get; }

    bool IsAdLoadingAnalyticsEnabled { get; }

    bool IsDangerSenseEnabled { get; }

    bool ShowDangerOnEnemies { get; }

    bool IsActiveEnemiesAttackDelay { get; }

    SkillPriorityOrder RewardSkillsPriorityOrder { get; }

    Vector2 RewardSkillsPriceRange { get; }

    bool IsNeedScrollOnProgressionFirstOpen { get; }

    bool IsAutoTeleportToSideMissionEnabled { get; }

    bool IsAutoTeleportToQuestGiverEnabled { get; }

    bool LoadInterstitialFromSpecificCampaignLevel { get; }

    bool IsFreeFallAnimationVariationEnabled { get; }

    bool DisableLootBoxesHighlight { get; }

    bool IsEnemyAnimatorCullingEnabled { get; }
}
