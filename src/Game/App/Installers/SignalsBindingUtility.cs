using Skyline.Combat.Damage;
using Skyline.Debugging;
using Skyline.Debugging.Missions;
using Skyline.Engine.Core.Signals;
using Skyline.Guidance;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Districts;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Metrics;
using Skyline.Metagame.Features.Skills;
using Skyline.Metagame.Features.Skins;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Services.Reporting;
using Skyline.Services.Scenes;
using Skyline.Ui.Hud;
using Skyline.Units.Events;
using Skyline.World.Interaction;

namespace Skyline.App.Installers;

/// <summary>Declares all signals of the game's bus.</summary>
public static class SignalsBindingUtility
{
    public static void DeclareSignals(SignalBus signals)
    {
        DeclareGuidance(signals);
        DeclareHeroes(signals);
        DeclareCheats(signals);
        DeclareHud(signals);
        DeclareInteractions(signals);
        DeclareUnits(signals);
        DeclareCampaign(signals);
        DeclareEncountersAndSideMissions(signals);
        DeclareProgression(signals);
        DeclarePhases(signals);
    }

    private static void DeclareGuidance(SignalBus signals)
    {
        signals.Declare<BlockingTutorialButtonSignal>(mustBeHeard: true);
        signals.Declare<TutorialForceUpdateSignal>(mustBeHeard: true);
        signals.Declare<ActivateEnemiesIndicatorSignal>(mustBeHeard: true);
        signals.Declare<ActivateEnemyGroupIndicatorsSignal>(mustBeHeard: true);
        signals.Declare<DeactivateEnemyIndicatorsSignal>(mustBeHeard: true);
    }

    private static void DeclareHeroes(SignalBus signals)
    {
        signals.Declare<CharacterSkillObtainedSignal>();
        signals.Declare<CharacterSkillLentSignal>();
        signals.Declare<CharacterSkillReturnedSignal>();
        signals.Declare<GadgetSkillObtainedSignal>();
        signals.Declare<GadgetObtainedSignal>();
        signals.Declare<GadgetEquippedSignal>();
        signals.Declare<GadgetUnequippedSignal>();
        signals.Declare<CharacterObtainedSignal>();
        signals.Declare<CharacterUpgradedSignal>();
        signals.Declare<CharacterSkinObtainedSignal>();
        signals.Declare<CharacterSkinUnlockedSignal>();
        signals.Declare<CharacterSkinSelectedSignal>();
    }

    private static void DeclareCheats(SignalBus signals)
    {
        signals.Declare<CompleteCampaignLevelCheatSignal>();
        signals.Declare<SetMissionCheatSignal>();
        signals.Declare<CreateDebugMissionCheatSignal>();
        signals.Declare<DestroyDebugMissionCheatSignal>();
    }

    private static void DeclareHud(SignalBus signals)
    {
        signals.Declare<SubtractUnitHealthSignal>();
        signals.Declare<ShowHitsDamageSignal>();
        signals.Declare<ShowMissionIndicatorSignal>();
        signals.Declare<ShowInteractableObjectHighlightSignal>();
        signals.Declare<HideInteractableObjectHighlightSignal>();
        signals.Declare<HideMissionIndicatorSignal>();
        signals.Declare<ClearMissionIndicatorsSignal>();
        signals.Declare<CampaignStateChangedSignal>();
        signals.Declare<ShowAlertSignal>();
        signals.Declare<HideAlertSignal>();
        signals.Declare<WalkieTalkieMessageSignal>();
        signals.Declare<ShowMissionInJournalSignal>();
        signals.Declare<SetActiveTimerPopupSignal>();
        signals.Declare<UpdateDeliveryProgressSignal>();
        signals.Declare<ClearDeliveryProgressSignal>();
        signals.Declare<ShowVignetteSignal>();
        signals.Declare<AnalyticEventSignal>();
        signals.Declare<WebSwingTutorialSignal>();
        signals.Declare<ShowMissionNarrativeSignal>();
        signals.Declare<ScannerEffectEndedSignal>();
    }

    private static void DeclareInteractions(SignalBus signals)
    {
        signals.Declare<OnBeginDestroyInteractableObjectSignal>();
        signals.Declare<OnSpawnedInteractableObjectSignal>();
        signals.Declare<UnitEnterToInteractionZoneSignal>();
        signals.Declare<UnitLeaveInteractionZoneSignal>();
        signals.Declare<InteractionWithObjectSignal>();
        signals.Declare<InteractableObjectStateChangedSignal>();
        signals.Declare<AcceptSideMissionSignal>();
        signals.Declare<AcceptMissionInDialogueSignal>();
    }

    private static void DeclareUnits(SignalBus signals)
    {
        signals.Declare<TakeDamageSignal>();
        signals.Declare<StartCounterReactionSignal>();
        signals.Declare<ActiveSkillLaunchResponseSignal>();
        signals.Declare<PassiveSkillLaunchResponseSignal>();
        signals.Declare<HighlightLaunchResponseSignal>();
        signals.Declare<SkillStartSignal>();
        signals.Declare<UnitDeathSignal>();
        signals.Declare<SubtractHealthSignal>();
        signals.Declare<WebZipStartedSignal>();
        signals.Declare<CinematicSetStateSignal>();
        signals.Declare<ProjectileToCarStartedSignal>();
    }

    private static void DeclareCampaign(SignalBus signals)
    {
        signals.Declare<LoginCompleteSignal>();
        signals.Declare<CampaignMissionReloadSceneSignal>();
        signals.Declare<CampaignMissionCompleteStartSignal>();
        signals.Declare<CampaignMissionCompleteEndSignal>();
        signals.Declare<RevivePlayerFailSignal>();
        signals.Declare<CampaignMissionContinueSignal>();
        signals.Declare<SceneLoadedSignal>();
        signals.Declare<MissionRestartSignal>();
        signals.Declare<MissionPlacedSignal>();
        signals.Declare<CampaignMissionPreparedSignal>();
        signals.Declare<CampaignMissionClearedSignal>();
    }

    private static void DeclareEncountersAndSideMissions(SignalBus signals)
    {
        signals.Declare<EncounterStatusChangedSignal>();
        signals.Declare<ForceSpawnEncounterSignal>();
        signals.Declare<EncounterAnalyticSignal>();
        signals.Declare<CompleteEncounterCheatSignal>();
        signals.Declare<EncounterCompletedSignal>();
        signals.Declare<SideMissionStartedSignal>();
        signals.Declare<SideMissionCompletedSignal>();
        signals.Declare<SideMissionFailedSignal>();
        signals.Declare<SideMissionSendAnalyticsSignal>();
        signals.Declare<AcceptSideMissionCheatSignal>();
        signals.Declare<SideMissionCompleteCheatSignal>();
        signals.Declare<PlayerDeadOnSideMissionSignal>();
        signals.Declare<SideMissionSequenceFinishedSignal>();
        signals.Declare<SideMissionPreparedSignal>();
        signals.Declare<SideMissionSelectedSignal>();
    }

    private static void DeclareProgression(SignalBus signals)
    {
        signals.Declare<GameMetricSignal>();
        signals.Declare<FreePlayTutorialEnabledSignal>();
        signals.Declare<PlayerDistrictChangedSignal>();
        signals.Declare<DistrictProgressionLevelChangedSignal>();
        signals.Declare<DistrictProgressionCounterExperienceEarnedSignal>();
        signals.Declare<DistrictProgressionExperienceChangedSignal>();
        signals.Declare<DistrictProgressionRewardCollectedSignal>();
        signals.Declare<ShowProgressionExperienceSignal>();
        signals.Declare<HighlightProgressionButtonSignal>();
    }

    private static void DeclarePhases(SignalBus signals)
    {
        signals.Declare<PlayerDisableSignal>();
        signals.Declare<StartInfinityWavesSignal>();
        signals.Declare<StopInfinityWavesSignal>();
        signals.Declare<StartSingleWaveSignal>();
        signals.Declare<StopSingleWaveSignal>();
        signals.Declare<StartMissionAnalyticsSignal>();
        signals.Declare<StopMissionAnalyticsSignal>();
        signals.Declare<ShowMissionMessageSignal>();
        signals.Declare<PrepareCameraSignal>();
    }
}
