using System.Numerics;

namespace Skyline.Metagame.Core.Configuration.Features;

/// <inheritdoc cref="IGameFeaturesConfiguration"/>
public sealed class GameFeaturesConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IGameFeaturesConfiguration
{
    public bool IsCombatMessagesFeatureEnabled => Features.IsCombatMessagesFeatureEnabled;

    public bool IsComboMeterFeatureEnabled => Features.IsComboMeterFeatureEnabled;

    public bool IsVibrationEnabled => Features.IsVibrationEnabled;

    public bool IsSoundsEnabled => Features.IsSoundsEnabled;

    public bool IsAutoMoveToEnemyEnabled => Features.IsAutoMoveToEnemyEnabled;

    public bool IsInterstitialFallbackAdEnabled => Features.IsInterstitialFallbackAdEnabled;

    public bool IsRewardedFallbackAdEnabled => Features.IsRewardedFallbackAdEnabled;

    public bool IsSkillTutorialEnabled => Features.IsSkillTutorialEnabled;

    public bool IsCharacterUnlockBoostEnabled => Features.IsCharacterUnlockBoostEnabled;

    public bool IsInterstitialThrottlingForLevelsEnabled => Features.IsInterstitialThrottlingForLevelsEnabled;

    public bool NoInterstitialAdForFreeRAMEnabled => Features.NoInterstitialAdForFreeRAMEnabled;

    public bool IsInAppPurchaseEnabled => Features.IsInAppPurchaseEnabled;

    public bool IsStaticJoystickEnabled
    {
        get => Features.IsStaticJoystickEnabled;
        set => Features.IsStaticJoystickEnabled = value;
    }

    public bool IsHeroSenseEnabled => Features.IsHeroSenseEnabled;

    public bool CollectUiInputAnalytic => Features.UiInputAnalytic.IsEnabled;

    public IReadOnlyList<string> UiInputAnalyticButtonNames => Features.UiInputAnalytic.ButtonNames;

    public bool IsDynamicRegularRewardEnabled => Features.IsDynamicRegularRewardEnabled;

    public bool IsDynamicCasesRewardEnabled => Features.IsDynamicCasesRewardEnabled;

    public bool IsEncountersEnabled => Features.IsEncountersEnabled;

    public bool IsEnemyHealthBarEnabled => Features.IsEnemyHealthBarEnabled;

    public bool IsExitButtonHiddenWhileEvasionIsNotReceived => Features.IsExitButtonHiddenWhileEvasionIsNotReceived;

    public bool CollectPlayerSkillsAnalytic => Features.PlayerSkillsAnalytic.IsEnabled;

    public IReadOnlyList<string> PlayerSkillsAnalyticSkillKeys => Features.PlayerSkillsAnalytic.SkillKeys;

    public bool IsMissionRewardSkillForAdEnabled => Features.IsMissionRewardSkillForAdEnabled;

    public bool IsCameraSpeedEffectEnabled => Features.IsCameraSpeedEffectEnabled;

    public SortOrder MissionRewardSkillsSortOrder => Features.MissionRewardSkillsSortOrder;

    public SkillPriorityOrder MissionRewardSkillsPriorityOrder => Features.MissionRewardSkillsPriorityOrder;

    public int CheapSkillPriceMultiplier => Features.CheapSkillPriceMultiplier;

    public int CashMultiplier => Features.CashMultiplier;

    public bool MusicAvailability => Features.MusicAvailability;

    public bool SoundAvailability => Features.SoundAvailability;

    public bool MusicEnabled => Features.MusicEnabled;

    public bool SoundEnabled => Features.SoundEnabled;

    public bool IsSideMissionsEnabled => Features.IsSideMissionsEnabled;

    public bool IsGraffitiEnabled => Features.IsGraffitiEnabled;

    public bool IsWebVisible => Features.IsWebVisible;

    public bool IsBlockingTutorialEnabled => Features.IsBlockingTutorialEnabled;

    public bool IsAdLoadingAnalyticsEnabled => Features.IsAdLoadingAnalyticsEnabled;

    public bool IsDangerSenseEnabled => Features.IsDangerSenseEnabled;

    public bool ShowDangerOnEnemies => Features.ShowDangerOnEnemies;

    public bool IsActiveEnemiesAttackDelay => Features.IsActiveEnemiesAttackDelay;

    public SkillPriorityOrder RewardSkillsPriorityOrder => Features.RewardSkillsPriorityOrder;

    public Vector2 RewardSkillsPriceRange => Features.RewardSkillsPriceRange;

    public bool IsNeedScrollOnProgressionFirstOpen => Features.IsNeedScrollOnProgressionFirstOpen;

    public bool IsAutoTeleportToSideMissionEnabled => Features.IsAutoTeleportToSideMissionEnabled;

    public bool IsAutoTeleportToQuestGiverEnabled => Features.IsAutoTeleportToQuestGiverEnabled;

    public bool LoadInterstitialFromSpecificCampaignLevel => Features.LoadInterstitialFromSpecificCampaignLevel;

    public bool IsFreeFallAnimationVariationEnabled => Features.IsFreeFallAnimationVariationEnabled;

    public bool DisableLootBoxesHighlight => Features.DisableLootBoxesHighlight;

    public bool IsEnemyAnimatorCullingEnabled => Features.IsEnemyAnimatorCullingEnabled;

    private GameFeaturesConfig Features => Config.GameFeatures;
}
